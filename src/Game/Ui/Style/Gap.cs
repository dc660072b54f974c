using Quendrix.Engine.Layout;

namespace Quendrix.Game.Ui.Style;

/// <summary>Takes the spare room of a row or column, and so pushes what comes after it to the end.</summary>
public sealed class Gap : Element
{
    public Gap() => Grow = 1;
}
