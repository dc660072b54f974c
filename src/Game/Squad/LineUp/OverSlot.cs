using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Carrying;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;
using Quendrix.Model.Squad.Moves;
using SkiaSharp;

namespace Quendrix.Game.Squad.LineUp;

/// <summary>One of the twenty overs, and who bowls it.</summary>
internal sealed class OverSlot : CarrySpot
{
    private readonly SquadEditor editor;
    private readonly Label name = new() { Style = Lettering.Medium, SmallestSize = Lettering.Smallest, Grow = 1 };
    private readonly Badge number = new(34) { Color = Surface.Deep, Width = 52 };
    private readonly RoleBadge role = new(32);

    public OverSlot(SquadEditor editor, int over)
    {
        this.editor = editor;
        Name = $"Over {over + 1}";
        Spot = new SquadSpot.Over(over);
        number.Text = $"{over + 1}";
        Fill = Surface.Head;
        Radius = 12;
        Grow = 1;
        Flow = new RowFlow { Spacing = 14, Padding = new Insets(12, 0) };
        foreach (var part in new Element[] { number, name, role }) Add(part);
    }

    public PlayerData? Player { get; private set; }

    protected override bool IsClickable => Player is not null;

    public void Show()
    {
        Player = editor.PlayerAt((SquadSpot)Spot!);
        name.Text = Player is null ? "" : PlayerUtils.GetShortName(Player);
        role.Role = Player?.GetRole() ?? ROLES.NONE;
    }

    /// <summary>The other overs of whoever is carried are seen too.</summary>
    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        base.Draw(canvas, size);
        if (Player is null || Nearest<CarryArea>()?.Source is not SquadSpot source || editor.PlayerAt(source) != Player) return;
        Draw(canvas, PanelLook.None with { BorderColor = Ink.Star, BorderWidth = 3, Radius = Radius }, new SKRect(0, 0, size.X, size.Y));
    }
}
