using Quendrix.Model.Reports;
using Quendrix.Model.Squad;
using Quendrix.Model.Squad.SquadValidation;
using static Quendrix.Model.Live.MatchRecordEvent;

namespace Quendrix.Model.Live;

/// <summary>Who is on the field, and who stands where.</summary>
partial class LiveMatch2DController
{
    // Copies: a match changes nobody's squad. A player who was replaced stays so in the second innings.
    private readonly List<UnitLineUp> homeTeamLineUp;
    private readonly List<UnitLineUp> awayTeamLineUp;

    public Guid CurrentBowler { get; private set; }
    public Guid CurrentWicketKeeper { get; private set; }

    /// <summary>The one who faces the ball.</summary>
    public Guid CurrentBatsManA { get; private set; }
    public Guid CurrentBatsManB { get; private set; }

    private List<UnitLineUp> CurrentBatsTeamLineUp => LiveMatchData.IsHomeTeamBatting(Inning) ? homeTeamLineUp : awayTeamLineUp;

    private List<UnitLineUp> CurrentBowlTeamLineUp => LiveMatchData.IsHomeTeamBatting(Inning) ? awayTeamLineUp : homeTeamLineUp;

    private static List<UnitLineUp> Clone(IEnumerable<UnitLineUp> lineUp) => [.. lineUp.Select(static slot => new UnitLineUp
    {
        PlayerID = slot.PlayerID, Role = slot.Role, RegularLineUp = slot.RegularLineUp, PowerPlayLineUp = slot.PowerPlayLineUp,
    })];

    /// <returns>False, with nothing changed, when one of them has no place there.</returns>
    private static bool SwapPlayerInLineUp(List<UnitLineUp> lineUp, Guid one, Guid other)
    {
        var (a, b) = (lineUp.Find(slot => slot.PlayerID == one), lineUp.Find(slot => slot.PlayerID == other));
        if (a is null || b is null) return false;
        (a.PlayerID, b.PlayerID) = (other, one);
        return true;
    }

    private void ResetCurrentPlayers() =>
        CurrentBowler = CurrentWicketKeeper = CurrentBatsManA = CurrentBatsManB = Guid.Empty;

    private void TakeOver(LiveActionData action)
    {
        switch (action.EventID)
        {
            case Event.ASSIGN_BATSMAN_A:
                CurrentBatsManA = action.Actor;
                break;
            case Event.ASSIGN_BATSMAN_B:
                CurrentBatsManB = action.Actor;
                break;
            case Event.ASSIGN_BOWLER:
                CurrentBowler = action.Actor;
                break;
            case Event.ASSIGN_WICKETKEEPER:
                CurrentWicketKeeper = action.Actor;
                break;
            case Event.PLAYER_OUT:
                ReplacePlayer(action.Actor, action.PlayerIn);
                break;
        }
    }

    /// <summary>
    /// The substitute takes the place on the field, and the ball if his man was bowling. Nobody comes for an unknown one.
    /// </summary>
    private void ReplacePlayer(Guid playerOut, Guid playerIn)
    {
        if (!SwapPlayerInLineUp(CurrentBowlTeamLineUp, playerOut, playerIn))
        {
            SwapPlayerInLineUp(CurrentBatsTeamLineUp, playerOut, playerIn);
            return;
        }
        if (CurrentBowler == playerOut) CurrentBowler = playerIn;
    }

    /// <summary>Bowler and keeper stand where these stand, and who has that place in the squad's formation takes theirs.</summary>
    private List<UnitLineUp> PlaceFielders()
    {
        var lineUp = Clone(CurrentBowlTeamLineUp);
        PlaceAt(ValidationUtil.FIELD_WK, CurrentWicketKeeper);
        PlaceAt(ValidationUtil.FIELD_BL, CurrentBowler);
        return lineUp;

        void PlaceAt(string position, Guid player)
        {
            if (lineUp.Find(slot => slot.PowerPlayLineUp == position) is { } place) SwapPlayerInLineUp(lineUp, place.PlayerID, player);
        }
    }
}
