using Quendrix.Engine.Layout;

namespace Quendrix.Game.Alliance.Helping;

internal sealed class DonationTab : IAllianceTab
{
    public const string Key = "al_donations";

    public string Name => Key;

    public int Order => 3;

    public Element Create() => new AllianceDonationUI();
}
