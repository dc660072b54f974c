using SkiaSharp;

namespace Quendrix.Engine.Drawing;

/// <summary>What can be drawn at any size and place. Equal ones look the same, so that they can share a kept picture.</summary>
public interface IPaintable
{
    /// <summary>Draws to fill a rectangle, whatever it costs; see <see cref="KeptPictures"/> for the cheap way.</summary>
    void Draw(SKCanvas canvas, SKRect target);
}
