using static Quendrix.Model.Squad.SquadValidation.ErrorType;

namespace Quendrix.Model.Squad.SquadValidation;

/// <summary>What each error says.</summary>
public static class ErrorTable
{
    public static readonly IReadOnlyDictionary<ErrorType, string> dict = new Dictionary<ErrorType, string>
    {
        [Unitlist_MaxPlayer] = "The number of player in UnitList exceed the max number ({0}/{1}).",
        [Unitlist_MinPlayer] = "The number of player in UnitList lower the min number ({0}/{1}).",
        [Unitlist_DuplicatedShirtNumber] = "Duplicated shirt number{0}",
        [Unitlist_DuplicatedSubstitute] = "Duplicated Substitute{0}",
        [Unitlist_DuplicatedReserve] = "Duplicated Reserve{0}",
        [Unitlist_LineupNumber] = "The number of LineUp player is invalid ({0}/{1}).",
        [Unitlist_SubstituteNumber] = "The number of Substitute player is invalid ({0}/{1}).",
        [Unitlist_ReserveNumber] = "The number of Reserve player is invalid ({0}/{1}).",
        [Unitlist_ReserveOrder] = "Invalid reserve order.",
        [Unitlist_InjureNumber] = "The number of injure player is invalid ({0}/{1}).",
        [Formation_NoFormation] = "No {0} formation.",
        [Formation_InvalidPlayNumber] = "Invalid number of player in {0} formation ({1}/{2}).",
        [Formation_PlayerNotInLineup] = "The player in {0} formation is not in lineup list ({1}).",
        [Formation_InvalidPosition] = "Invalid position ({0}).",
        [Formation_InvalidPositionInfo] = "Invalid position info({0}/{1}, {2}/{3}).",
        [Formation_DuplicatedPosition] = "Duplicated position ({0}).",
        [Formation_WicketKeeperNotFoundInSubSquadList] = "The Wicket Keeper is not found in sub squad list {0}.",
        [Formation_BowlerListIsEmpty] = "The bowler list is empty.",
        [Formation_BowlerALeftNotFirstBowlerInSubSquadList] = "The Bowler A-Left is not the first bowler in sub squad list {0}.",
        [Formation_WicketKeeperNotFound] = "The wicket keeper is not found in {0} formation.",
        [Formation_AceBowlerNotFound] = "The head bowler is not found in {0} formation.",
        [Formation_WicketKeeperInRGAndPPNotSamePlayer] = "Wicket Keeper in RG and PP not same player {0}, {1}.",
        [Formation_AceBowlerInRGAndPPNotSamePlayer] = "Ace Bowler in RG and PP not same player {0}, {1}.",
        [Formation_InvalidPlayerNumberInOuterField] =
            "The number of player in outer field for {0} formation is exceed limit ({1}/{2}).",
        [Subsquadlist_NoBattingList] = "There is no Batting list.",
        [Subsquadlist_NumberPlayerInBattingList] = "Invalid number of player in batting list ({0}/{1}).",
        [Subsquadlist_BatterNotFoundInLineup] = "Batter in sub squad list is not found in lineup ({0}).",
        [Subsquadlist_DuplicatedBatter] = "Duplicated Batter ({0}).",
        [Subsquadlist_NoBowlerList] = "There is no Bowler list.",
        [Subsquadlist_NumberPlayerInBowlerList] = "Invalid number of player in bowler list ({0}/{1}).",
        [Subsquadlist_BowlerNotFoundInLineup] = "Bowler in sub squad list is not found in lineup ({0}).",
        [Subsquadlist_DuplicatedBowler] = "Duplicated Bowler ({0}).",
        [Subsquadlist_NoWicketKeeperList] = "There is no Wicket Keeper list.",
        [Subsquadlist_NumberPlayerInWicketKeeperList] = "Invalid number of player in wicket keeper list ({0}/{1}).",
        [Subsquadlist_WicketKeeperNotFoundInLineup] = "Wicket Keeper in sub squad list is not found in lineup ({0}).",
        [Subsquadlist_DuplicatedWicketKeeper] = "Duplicated Wicket Keeper ({0}).",
        [Subsquadlist_WicketkeeperAssignedAsAcebowler] = "Wicket keeper assigned as ace bowler ({0})",
        [Subsquadlist_ConsecutiveBowler] = "A bowler cannot bowl in consecutive ({0}).",
        [Subsquadlist_MaximumBowlNumber] = "This bowler has reached a maximum number of overs he can play ({0}/{1}).",
        [Club_NoSquadData] = "The club ({0}) has squad id ({1}) but there is no data in CricketSquad_Collection.",
    };
}
