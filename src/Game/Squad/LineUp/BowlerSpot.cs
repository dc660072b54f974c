using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Game.Ui.Carrying;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;
using Quendrix.Model.Squad.Moves;
using SkiaSharp;

namespace Quendrix.Game.Squad.LineUp;

/// <summary>A place where one of the bowlers is seen. While he is carried, all of his places have a frame.</summary>
internal abstract class BowlerSpot(SquadEditor editor) : CarrySpot
{
    public PlayerData? Player { get; protected set; }

    protected SquadEditor Editor => editor;

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        base.Draw(canvas, size);
        if (Player is null || Nearest<CarryArea>()?.Source is not SquadSpot source || editor.PlayerAt(source) != Player) return;
        Draw(canvas, PanelLook.None with { BorderColor = Ink.Star, BorderWidth = 3, Radius = Radius }, new SKRect(0, 0, size.X, size.Y));
    }
}
