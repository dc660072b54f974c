using Quendrix.Engine.Drawing;
using Quendrix.Game.Core;

namespace Quendrix.Game.Club;

/// <summary>Shows something that clubs are known by: an emblem or a jersey.</summary>
public abstract class IdentityImage : Image, IShowsModel
{
    /// <summary>Shows that of the signed-in club, also after it has changed.</summary>
    public bool IsOwn { get; set; }

    public void ShowModel()
    {
        if (IsOwn) ShowOwn();
    }

    protected abstract void ShowOwn();
}
