namespace Quendrix.Model.Squad.SquadValidation;

/// <summary>The rules of a legal squad.</summary>
public static class ValidationUtil
{
    public const int MAX_PLAYER_IN_SQUAD = 25;
    public const int MIN_PLAYER_IN_SQUAD = 16;
    public const int NUM_REQUIRED_LINEUP = 11;
    public const int NUM_REQUIRED_SUBSTITUTE = 4;
    public const int NUM_REQUIRED_RESERVE = 1;
    public const int MAX_INJURE_PLAYER = 4;

    /// <summary>Overs of an innings.</summary>
    public const int NUM_REQUIRED_BOWLER_20 = 20;

    /// <summary>The most overs one bowler may bowl.</summary>
    public const int NUM_BOWL_20_BOWLER = 4;
    public const int NUM_REQUIRED_WICKET_KEEPER = 1;
    public const int MAX_PLAYER_OUTER_FIELD_REGULAR_MODE = 5;
    public const int MAX_PLAYER_OUTER_FIELD_POWER_PLAY_MODE = 2;

    /// <summary>Where the wicket keeper stands in both formations.</summary>
    public const string FIELD_WK = "Wicket Keeper";

    /// <summary>Where the bowler of the first over stands in both formations.</summary>
    public const string FIELD_BL = "Bowler A-Left";

    /// <summary>All that breaks the rules, in the order found; nothing for a legal squad.</summary>
    public static List<SquadError> CheckSquad(SquadData squadData) => new SquadCheck(squadData).Run();
}
