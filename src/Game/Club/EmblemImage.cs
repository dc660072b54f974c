using Quendrix.Model.Club;

namespace Quendrix.Game.Club;

/// <summary>Shows an emblem; a blank shield until it has one.</summary>
public sealed class EmblemImage : IdentityImage
{
    public EmblemImage() => Emblem = null;

    public ClubEmblemData? Emblem
    {
        set => Sprite = EmblemManager.GetEmblemImage(value);
    }

    protected override void ShowOwn() => Emblem = ClubEmblemHelper.GetCurrentEmblem();
}
