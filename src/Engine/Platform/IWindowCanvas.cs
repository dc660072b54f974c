using Quendrix.Engine.Drawing;

namespace Quendrix.Engine.Platform;

/// <summary>The way from a drawing to the pixels of a window.</summary>
internal interface IWindowCanvas : IDisposable
{
    void Show(StagePicture picture);
}
