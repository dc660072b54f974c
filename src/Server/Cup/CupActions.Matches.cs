using Quendrix.Model.Account;
using Quendrix.Model.Cup;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Squad;
using Quendrix.Server.Actions;
using Quendrix.Server.Live;
using Quendrix.Server.Reports;
using Quendrix.Server.World;

namespace Quendrix.Server.Cup;

partial class CupActions
{
    private CupCampaign Campaign => Work.GetOrAdd<CupCampaign>(ClubId);

    /// <summary>Asked again before the match, it is the same one: nobody chooses his opponent.</summary>
    public CupOpponentReply RequestCupOpponent(Guid cupId)
    {
        CheckNotPlaying();
        var cup = Find(cupId);
        Refusal.If(Now >= cup.End - Balance.Cups.Closing, "error_cup_closing");
        CheckFit();
        var team = PickTeam();
        if (!IsDrawn(cupId, team)) Campaign.Draws[cupId] = Draw(cup, team.AverageCAForLineup);
        var draw = Campaign.Draws[cupId];
        return new CupOpponentReply(new CupMatchingData
        {
            OpponentEmblem = draw.Opponent.GetActiveEmblemData(),
            MatchInfo = draw.Describe(Club, Now),
            PlayerCA = team.CAScore,
            OpponentCA = draw.Squad.CAScore,
        });
    }

    /// <summary>
    /// Plays the match that was drawn; what the request says of it only has to be the same. Once: asked again there is none.
    /// </summary>
    public CupGameReply RequestNewCupGame(Guid cupId, MatchData matchData, bool isSkipLiveMatch)
    {
        CheckNotPlaying();
        var cup = Find(cupId);
        CheckFit();
        Refusal.If(!IsDrawn(cupId, PickTeam()) || Campaign.Draws[cupId].Match != matchData.ID, "error_cup_no_draw");
        Campaign.Draws.Remove(cupId, out var draw);
        Campaign.LastMatch = Now;
        Campaign.ConditionBefore = Squad.Players.ToDictionary(static player => player.ID, static player => player.Condition);

        var match = CupMatch.Play(Work, ClubId, draw!);
        var played = Work.Get<TimedCup>(cup.ID);
        played.Enter(ClubId).Add(new CupGame(Now, match.Log.IsHomeWon, match.Log.Score.Home.Runs));
        played.Clubs.Find(club => club.ID == draw!.Opponent.ID)?.Add(new CupGame(Now, !match.Log.IsHomeWon, match.Log.Score.Away.Runs));
        DailyBoard.Open(Work, Club);
        if (match.Log.IsHomeWon) DailyBoard.CountWin(Club);
        Work.Tell(new CupMatchPlayed(ClubId, match));
        return Describe(match, isSkipLiveMatch);
    }

    /// <summary>A video gives the players back what the match has just taken from them. Once.</summary>
    public RestoredConditionReply RestorePlayerConditionToOriginal(Guid squadID)
    {
        CheckSquad(squadID);
        CheckNotPlaying();
        var before = Campaign.ConditionBefore;
        Refusal.If(before.Count == 0 || Now > Campaign.LastMatch + CupRules.SecondWindTime, "error_cup_restored");
        TakeVideoOfDay();
        foreach (var player in Squad.Players) player.Condition = Math.Max(player.Condition, before.GetValueOrDefault(player.ID));
        Campaign.ConditionBefore = [];
        return new RestoredConditionReply(RestoreSuccess: true) { CricketSquadData = Squad };
    }

    private CupGameReply Describe(PlayedMatch match, bool isSkipLiveMatch)
    {
        var report = ReportWriter.Write(match);
        report.isNewMatchReport = true;
        return isSkipLiveMatch
            ? new CupGameReply(null, null, new CupMatchReportData
            {
                MatchReportData = report, DailyCupReward = Club.DailyCupRewardData, PlayerSquad = Squad, CupDailyWin = Club.CupDailyWin,
            })
            : new CupGameReply(new CupMatchResultData
            {
                MatchData = MatchStory.Write(match), DailyCupReward = Club.DailyCupRewardData, PlayerSquad = Squad, CupDailyWin = Club.CupDailyWin,
            }, report, null);
    }

    /// <summary>Who will play: for the injured come substitutes, who may be much better.</summary>
    private SquadData PickTeam()
    {
        var team = Selection.Pick(Squad, Now);
        Balance.Squads.Rate(team, Club.ClubLevel);
        return team;
    }

    private bool IsDrawn(Guid cupId, SquadData team) =>
        Campaign.Draws.TryGetValue(cupId, out var draw) && draw.Strength == team.AverageCAForLineup;

    private void CheckFit() => Refusal.If(!CupRules.IsFit(Squad.LineUpPlayers), "error_cup_tired");

    private CupDraw Draw(TimedCup cup, float own)
    {
        var (random, last) = (Work.NewRandom(), Campaign.Draws.GetValueOrDefault(cup.ID));
        var opponent = last?.Opponent ?? FindOpponent(cup, random);
        var factor = last?.Factor ?? (float)random.Between(Balance.Cups.OpponentStrength.Least, Balance.Cups.OpponentStrength.Most);
        return new CupDraw(cup.ID, random.NextId(), own, factor, opponent, GuestTeam.Make(Work, opponent, own * factor, Club.ClubLevel));
    }

    /// <summary>
    /// One of the computer's clubs that hasn't played much, or a new one. Else managers who lose, perhaps on purpose, would bring some so many
    /// points that no other manager could win any more.
    /// </summary>
    private ClubData FindOpponent(TimedCup cup, Random random)
    {
        var rested = cup.Clubs.FindAll(club => club.Guest != null && club.Games.Count < cup.Length.RivalGames / 2);
        if (rested.Count > 0) return random.Pick(rested).Guest!;

        var newcomer = new ClubMaker(Work, random).MakeGuest(leagueLevel: 1);
        Work.Get<TimedCup>(cup.ID).Invite(newcomer);
        return newcomer;
    }
}
