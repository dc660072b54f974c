using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Model.Social;

namespace Quendrix.Game.Social.Rankings;

/// <summary>One of the rankings. Whoever adds one adds a line to <see cref="All"/>, and one to the server's.</summary>
/// <param name="Tab">Rankings of one tab are chosen between there.</param>
/// <param name="Page">Where one can score at any time; null when one has to wait for that.</param>
/// <param name="Ask">Asks the server, and hands the rows over.</param>
internal sealed record Ranking(string Tab, LeaderBoradType Type, string? Page, Action<LeaderBoradType, Action<IReadOnlyList<RankingRow>>> Ask)
{
    public static readonly IReadOnlyList<Ranking> All =
    [
        new("cup_today_tab", LeaderBoradType.CupWonToday, Ui.Pages.Page.Cup, AskForCups),
        new("cup_today_tab", LeaderBoradType.CupPlayedToday, Ui.Pages.Page.Cup, AskForCups),
        new("cup_alltime_tab", LeaderBoradType.CupWon, Ui.Pages.Page.Cup, AskForCups),
        new("cup_alltime_tab", LeaderBoradType.CupPlayed, Ui.Pages.Page.Cup, AskForCups),
        new("league_tab", LeaderBoradType.LeagueWon, null, AskForLeagues),
        new("league_tab", LeaderBoradType.LeagueConsecutiveWon, null, AskForLeagues),
        new("alliance_tab", LeaderBoradType.AllianceScore, null, AskForAlliances) { IsOfClubs = false },
    ];

    public string Name => Localize($"ranking_{Type}".ToLowerInvariant());

    public bool IsOfClubs { get; private init; } = true;

    public bool CountsTrophies => Type is LeaderBoradType.CupWonToday or LeaderBoradType.CupWon or LeaderBoradType.LeagueWon;

    private static NetworkController Server => NetworkController.Instance;

    private static Guid Alliance => UserManager.Instance.ClubData!.AllianceID;

    private static void AskForCups(LeaderBoradType type, Action<IReadOnlyList<RankingRow>> show) =>
        Server.GetCupGlobalLeaderboard(Alliance, type).WithLoader()
            .Then(reply => show([.. reply.CupLeaderboard.Select(static club => RankingRow.Of(club, change: null))]));

    private static void AskForLeagues(LeaderBoradType type, Action<IReadOnlyList<RankingRow>> show) =>
        Server.GetLeagueGlobalLeaderboard(Alliance, type).WithLoader()
            .Then(reply => show([.. reply.LeagueLeaderboard.Select(static club => RankingRow.Of(club))]));

    private static void AskForAlliances(LeaderBoradType type, Action<IReadOnlyList<RankingRow>> show) =>
        Server.GetAllianceLeaderboard().WithLoader().Then(reply => show([.. reply.AllianceLeaderboard.Select(RankingRow.Of)]));
}
