using Quendrix.Game.Net;
using Quendrix.Model.Account;
using Quendrix.Model.Alliance;

namespace Quendrix.Game.Core.Schedule;

/// <summary>The alliance league begins and pairs its teams within a season. Its schedule can change from one day to the next.</summary>
partial class FixtureHandler
{
    /// <summary>After midnight, when the server has moved the league on.</summary>
    private static readonly TimeSpan CheckTime = TimeSpan.FromMinutes(15);

    private DateTime allianceAsked;

    /// <summary>The first check time since the server was asked.</summary>
    private DateTime AllianceDue
    {
        get
        {
            if (!Club.JoinedAlliance) return DateTime.MaxValue;
            var check = allianceAsked.Date + CheckTime;
            return allianceAsked < check ? check : check.AddDays(1);
        }
    }

    /// <summary>The club's alliance or its league may have changed.</summary>
    public void CheckAllianceLeague()
    {
        allianceAsked = default;
        Update();
    }

    /// <summary>Pairings are made when a period of the league ends: that of joining, and that before the final.</summary>
    private static bool HasNewPairings(AllianceLeagueStatus known, AllianceLeagueStatus current) =>
        known != current && (known == AllianceLeagueStatus.PaticipationPeriod ||
            current == AllianceLeagueStatus.FinalMatchPeriod &&
            known is AllianceLeagueStatus.DraftingSquadPeriod or AllianceLeagueStatus.SemiFinalMatchPeriod);

    private static void TakeAllianceLeague(Guid? league)
    {
        if (league is not { } id) return;
        if (id == Guid.Empty) Club.Competitives.Remove(CompetitiveType.AllianceLeague);
        else Club.Competitives[CompetitiveType.AllianceLeague] = id;
    }

    private void AskForAllianceLeague()
    {
        allianceAsked = Now;
        Ask(NetworkController.Instance.GetAllianceLeagueStatus().Then(reply =>
        {
            TakeAllianceLeague(reply.AllianceLeagueID);
            var current = reply.Status.GetCurrentPeriod;
            if (saved.allianceLeagueID != Guid.Empty && HasNewPairings(saved.allianceLeagueStatus, current)) staleSince ??= Now;
        }));
    }
}
