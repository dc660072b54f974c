using Quendrix.Engine.Layout;

namespace Quendrix.Game.Alliance.Sponsors;

internal sealed class AllianceSponsorTab : IAllianceTab
{
    public string Name => "al_sponsors";

    public int Order => 1;

    public bool HasNews => AllianceManager.Instance.HasSponsorReward;

    public Element Create() => new AllianceSponsorUI();
}
