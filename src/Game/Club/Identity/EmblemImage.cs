using Quendrix.Engine;
using Quendrix.Engine.Drawing;
using Quendrix.Model.Identity;

namespace Quendrix.Game.Club.Identity;

/// <summary>Shows an emblem; a blank shield until it has one.</summary>
public sealed class EmblemImage : Image
{
    public EmblemImage() => Emblem = null;

    public ClubEmblemData? Emblem
    {
        set => Sprite = EmblemManager.GetEmblemImage(value);
    }

    /// <summary>Shows the emblem of the signed-in club, also after it has changed.</summary>
    public bool IsOwn { get; init; }

    /// <summary>The club took another emblem.</summary>
    internal static void UpdateOwn()
    {
        foreach (var image in Stage.Current.Nodes(includeHidden: false).OfType<EmblemImage>()) image.ShowOwn();
    }

    protected override void OnShown()
    {
        ShowOwn();
        base.OnShown();
    }

    private void ShowOwn()
    {
        if (IsOwn) Emblem = ClubEmblemHelper.GetCurrentEmblem();
    }
}
