using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Finance;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Finance;

/// <summary>What a win can earn the players: each level with what it costs, and how much it cheers them up.</summary>
internal sealed class BonusChoice : Column
{
    private static readonly PanelLook plain = new() { Fill = Surface.Head, Radius = 16, BorderColor = Surface.Line, BorderWidth = 2 };
    private static readonly PanelLook chosen = new() { Fill = Surface.Selected, Radius = 16, BorderColor = Surface.Green, BorderWidth = 3 };

    private readonly Button[] levels;

    public BonusChoice() : base(12)
    {
        levels = [.. Enumerable.Range(0, MatchPrices.HighestWinBonus + 1).Select(CreateLevel)];
        Children = levels;
        Value = 0;
    }

    /// <summary>Told what the player has chosen.</summary>
    public Handlers<Action<int>> Changed { get; } = [];

    public int Value
    {
        get;
        set
        {
            field = value;
            foreach (var (level, button) in levels.Index()) button.Look = level == value ? chosen : plain;
        }
    }

    private Button CreateLevel(int level)
    {
        var button = new Button { Name = $"win_bonus_{level}", Height = 72, Flow = new RowFlow { Spacing = 20, Padding = new Insets(24, 0) } };
        if (level == 0) button.Add(new Label { Text = Localize("win_bonus_none"), Style = Lettering.Body });
        else
        {
            button.Add(new Amount(IconType.Money, DataManager.Instance.GetWinBonusValue(level)));
            button.Add(new Gap());
            button.Add(new Label { Text = $"{Localize("morale")} +{level}", Style = Lettering.Body });
        }
        button.Clicked.Add(() =>
        {
            Value = level;
            Changed.Tell(this, handler => handler(level));
        });
        return button;
    }
}
