using Quendrix.Engine.Layout;
using Quendrix.Model.Alliance;

namespace Quendrix.Game.Alliance.Playoffs;

/// <summary>The week of the alliance league, while there is one for the alliance.</summary>
internal sealed class AllianceLeagueSubPage : IAllianceSubPage
{
    public const string Key = "al_league";

    public string Name => Key;

    public bool IsOpen => AllianceLeagueManager.Instance.Period != AllianceLeagueStatus.None;

    public Element Create() => new AllianceLeagueUI();
}
