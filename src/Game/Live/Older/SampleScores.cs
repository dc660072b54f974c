/*
 * Holds made-up scores that FieldTestPopup shows one after the other. Both batsmen are created
 * once and reused in each sample, so a board sees the same two players change ends or go out and
 * not new ones each time.
 */
using Quendrix.Model.Account;
using Quendrix.Model.Live;
using Quendrix.Model.Players;

namespace Quendrix.Game.Live.Older;

/// <summary>
/// Scores that no match had, to see a score board change: another score, the other batsman on strike, first one and then the other
/// out, the sides turned.
/// </summary>
internal static class SampleScores
{
    private static readonly ClubData home = new() { ID = Guid.NewGuid(), Name = "TeamA" }, away = new() { ID = Guid.NewGuid(), Name = "TeamB" };
    /// <summary>
    /// Has to stand above the samples, as do the clubs: static fields are set from top to bottom,
    /// and the samples would otherwise be built from nulls.
    /// </summary>
    private static readonly LivePlayerScore first = Batsman(1, 2, 3), second = Batsman(4, 5, 6);

    /// <summary>
    /// The order matters, as each sample is meant to be seen after the one before. The copies made
    /// with "with" change only IsOut and keep the player, so the second differs from the first in
    /// who is on strike and in one batsman being out.
    /// </summary>
    public static readonly LiveMatchScore[] All =
    [
        Make(hostsBat: true, new LiveSideScore(home, 1, 2, 22), new LiveSideScore(away, 0, 0, 0), first, second),
        Make(hostsBat: true, new LiveSideScore(home, 1, 2, 22), new LiveSideScore(away, 0, 0, 0), second, first with { IsOut = true }),
        Make(hostsBat: true, new LiveSideScore(home, 1, 3, 23), new LiveSideScore(away, 0, 0, 0), first, second with { IsOut = true }),
        Make(hostsBat: false, new LiveSideScore(away, 3, 4, 6), new LiveSideScore(home, 1, 2, 22), first, second),
    ];

    /// <summary>
    /// Batting and bowling sides are given by role, not by host, so the last sample passes the away
    /// club first. The bowler is a new player with a new ID in each sample.
    /// </summary>
    private static LiveMatchScore Make(bool hostsBat, LiveSideScore batting, LiveSideScore bowling, LivePlayerScore striker, LivePlayerScore other) =>
        new(hostsBat ? 1 : 2, batting, bowling)
        {
            HostsBat = hostsBat, BatsmanA = striker, BatsmanB = other, Bowler = new LivePlayerScore(Player(7)) { Wickets = 12, RunsLost = 13 },
        };

    private static LivePlayerScore Batsman(int number, int runs, int balls) => new(Player(number)) { Runs = runs, Balls = balls };

    private static PlayerData Player(int number) => new() { ID = Guid.NewGuid(), FirstName = "A", LastName = $"B{number}", ShirtNumber = number };
}
