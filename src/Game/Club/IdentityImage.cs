using Quendrix.Engine;
using Quendrix.Engine.Drawing;

namespace Quendrix.Game.Club;

/// <summary>Shows something that clubs are known by: an emblem or a jersey.</summary>
public abstract class IdentityImage : Image
{
    /// <summary>Shows that of the signed-in club, also after it has changed.</summary>
    public bool IsOwn { get; init; }

    /// <summary>The club took another emblem or jersey.</summary>
    internal static void UpdateOwn()
    {
        foreach (var image in Stage.Current.Nodes(includeHidden: false).OfType<IdentityImage>()) image.UpdateIfOwn();
    }

    protected abstract void ShowOwn();

    protected override void OnShown()
    {
        UpdateIfOwn();
        base.OnShown();
    }

    private void UpdateIfOwn()
    {
        if (IsOwn) ShowOwn();
    }
}
