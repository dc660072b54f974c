using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Players;
using Quendrix.Game.Players.Widgets;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;
using Quendrix.Model.Squad.Moves;

namespace Quendrix.Game.Squad.LineUp;

/// <summary>One of the twenty overs, and who bowls it: what he can do, or how fit and happy he is.</summary>
internal sealed class BowlerPlayerSlotUI_OrderTag : BowlerSpot
{
    private readonly Label name = new() { Style = Lettering.Medium, SmallestSize = Lettering.Smallest, Grow = 1 };
    private readonly Badge number = new(34) { Color = Surface.Deep, Width = 52 };
    private readonly Label bowling = new() { Style = Lettering.Strong };
    private readonly RoleBadge role = new(32);
    private readonly Meter condition = new(12) { Width = 64 };
    private readonly MoraleFace morale = new(32);

    private readonly IconButton? remove;

    /// <param name="canClear">A button takes the bowler out of it. The first over always has one.</param>
    public BowlerPlayerSlotUI_OrderTag(SquadEditor editor, int over, bool canClear = false) : base(editor)
    {
        Name = $"Over {over + 1}";
        Spot = new SquadSpot.Over(over);
        number.Text = $"{over + 1}";
        Fill = Surface.Head;
        Radius = 12;
        Grow = 1;
        Flow = new RowFlow { Spacing = 14, Padding = new Insets(12, 0) };
        if (canClear && over > 0) remove = new IconButton("close", () => editor.Clear(new SquadSpot.Over(over)), size: 40) { Weight = ButtonWeight.Outlined };
        foreach (var part in new Element[] { number, name, bowling, role, condition, morale }) Add(part);
        if (remove is not null) Add(remove);
    }

    protected override bool IsClickable => Player is not null;

    public void Show()
    {
        Player = Editor.PlayerAt((SquadSpot)Spot!);
        IsVacant = Player is null;
        remove?.Active = !IsVacant;
        name.Text = Player is null ? "" : PlayerUtils.GetShortName(Player);
        role.Role = Player?.GetRole() ?? ROLES.NONE;
        role.Active = Player is not null && !Editor.ShowsCondition && remove is null;
        bowling.Active = Player is not null && !Editor.ShowsCondition;
        condition.Active = morale.Active = Editor.ShowsCondition && Player is not null;
        if (Player is null) return;
        bowling.Text = $"{SkillScores.GetBowling(Player):0}";
        (condition.Value, condition.BarFill) = (Player.ConditionInt / 100f, ColorPalette.Condition(Player.ConditionInt));
        morale.Morale = Player.Morale;
    }
}
