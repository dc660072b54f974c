using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Players.Table;

/// <summary>How famous a player is; the best known have a medal.</summary>
public sealed class PlayerFame : Row
{
    private const int Silver = 301;
    private const int Gold = 701;

    private readonly Image medal = new() { Width = 32, Height = 32 };
    private readonly Label number = new() { Style = Lettering.Body };

    public PlayerFame() : base(spacing: 8)
    {
        Add(medal);
        Add(number);
    }

    public int Value
    {
        set
        {
            number.Text = $"{value}";
            medal.Active = value >= Silver;
            if (medal.Active) medal.SpriteName = value >= Gold ? "fame_gold" : "fame_silver";
        }
    }
}
