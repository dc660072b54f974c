using Quendrix.Model.Cup;
using Quendrix.Server.Actions;
using Quendrix.Server.Data;
using Quendrix.Server.Squad;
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
        if (!IsDrawn(cupId)) Campaign.Draw = Draw(cup);
        var draw = Campaign.Draw!;
        return new CupOpponentReply(new CupMatchingData
        {
            OpponentEmblem = draw.Opponent.GetActiveEmblemData(),
            MatchInfo = draw.Describe(Club, Now),
            PlayerCA = Squad.CAScore,
            OpponentCA = draw.Squad.CAScore,
        });
    }

    private bool IsDrawn(Guid cupId) => Campaign.Draw is { } draw && draw.Cup == cupId && draw.Strength == Squad.AverageCAForLineup;

    private CupDraw Draw(TimedCup cup)
    {
        var random = Work.NewRandom();
        var opponent = random.Pick(cup.Clubs.FindAll(static club => club.Guest != null)).Guest!;
        var strength = Squad.AverageCAForLineup * (float)random.Between(Balance.Cups.OpponentStrength.Least, Balance.Cups.OpponentStrength.Most);
        return new CupDraw(cup.ID, random.NextId(), Squad.AverageCAForLineup, opponent, GuestTeam.Make(Work, opponent, strength, Club.ClubLevel));
    }
}
