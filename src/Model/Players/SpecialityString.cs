namespace Quendrix.Model.Players;

/// <summary>The names of the specialities in the game's configuration.</summary>
public static class SpecialityString
{
    public const string PowerBatsman = "Power Batsman";
    public const string PrecisionBatsman = "Precision Batsman";
    public const string FastBowler = "Fast Bowler";
    public const string SpinBowler = "Spin Bowler";
    public const string Catcher = "Catcher";
    public const string WicketKeeper = "Wicket Keeper";
}
