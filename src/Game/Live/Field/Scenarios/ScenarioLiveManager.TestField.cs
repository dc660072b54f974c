/*
 * Fills the field with a fixed set of players, using the same Add and the same lists as a real
 * ball, but without flights or runs.
 */
using Quendrix.Model.Squad.Fielding;
using SkiaSharp;

namespace Quendrix.Game.Live.Field.Scenarios;

/// <summary>Players who only stand there, so that one sees where everybody is drawn.</summary>
partial class ScenarioLiveManager
{
    /// <summary>
    /// Each place may stand here only once, as Add doesn't turn away duplicates the way
    /// RegisterPlayer2D does.
    /// </summary>
    private static readonly (POSNAME Place, int Number, SKColor Color)[] TestPlayers =
    [
        (POSNAME.Gully, 0, SKColors.Yellow), (POSNAME.Slip_1, 1, SKColors.Blue), (POSNAME.Slip_2, 2, SKColors.Cyan),
        (POSNAME.Backward_Point, 3, SKColors.Gray), (POSNAME.Fly_Slip, 4, SKColors.Green), (POSNAME.Long_Leg, 5, SKColors.Gray),
        (POSNAME.Third_Man, 6, SKColors.Magenta), (POSNAME.Deep_Point, 7, SKColors.Red), (POSNAME.Deep_Extra_Cover, 8, SKColors.White),
        (POSNAME.Bowler_A_Left, 11, SKColors.Blue), (POSNAME.Batsman_A, 12, SKColors.Red), (POSNAME.Batsman_B, 13, SKColors.Red),
        (POSNAME.Wicket_Keeper, 14, SKColors.Black),
    ];

    /// <summary>
    /// Read anew at each enumeration, so it follows the players now on the field.
    /// </summary>
    public IEnumerable<PlayerSprite> Batsmen =>
        from player in players where player.Type is PlayerType.BatsmanA or PlayerType.BatsmanB select player.playerSprite;

    public void ShowTestField()
    {
        // Clears first, or players of the last ball would remain among these.
        ClearData();
        foreach (var (place, number, color) in TestPlayers)
            Add(Guid.Empty, place, new PlayerSprite(number, color) { Position = FieldAreaSprite.GetWorldPos(place), Opacity = 1 });
    }
}
