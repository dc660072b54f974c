using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Social.Fame;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Social;

namespace Quendrix.Game.Social.Rankings;

/// <summary>
/// Seven rankings of all clubs and alliances, and the one by fame. Each is asked for when it is first looked at, and again by a
/// button.
/// </summary>
[Page(Page.Rankings)]
public sealed class RankingsPage : BaseContentCanvas
{
    /// <summary>By tab, then by the choice below it.</summary>
    private static readonly LeaderBoradType[][] Types =
    [
        [LeaderBoradType.CupWonToday, LeaderBoradType.CupPlayedToday], [LeaderBoradType.CupWon, LeaderBoradType.CupPlayed],
        [LeaderBoradType.LeagueWon, LeaderBoradType.LeagueConsecutiveWon], [LeaderBoradType.AllianceScore],
    ];

    private readonly Tabs tabs = new(Localize("cup_today_tab"), Localize("cup_alltime_tab"), Localize("league_tab"), Localize("alliance_tab"),
        Localize("fame_tab"));
    private readonly InnerTabs[] lists =
    [
        .. Types.Select(static types => new InnerTabs(types.Select(static type => Localize($"ranking_{type}".ToLowerInvariant())))),
    ];
    private readonly Dictionary<LeaderBoradType, GlobalLeaderboardContent> boards = [];
    private readonly FameLeaderboard fame = new() { Active = false };
    private readonly Column room = new() { Grow = 1 };
    private readonly CheckBox friendsOnly = new(Localize("rankings_friends"));

    public RankingsPage()
    {
        HighestHeight = float.PositiveInfinity;
        tabs.Changed.Add(_ => ShowBoard());
        foreach (var list in lists) list.Changed.Add(_ => ShowBoard());
        friendsOnly.Changed.Add(_ => ShowBoard());
        var refresh = new TextButton(Localize("ranking_refresh"), AskAgain) { Icon = "refresh", Weight = ButtonWeight.Outlined };
        Add(new Card { Place = Place.Inside(Room), Body = [tabs, .. lists, room, fame], Foot = [friendsOnly, new Gap(), refresh] });
    }

    private static ClubData Club => UserManager.Instance.ClubData!;

    private bool IsFameChosen => tabs.Chosen == Types.Length;

    private LeaderBoradType Chosen => Types[tabs.Chosen][lists[tabs.Chosen].Chosen];

    /// <summary>Whoever has heard of his club's fame wants to see who is more famous.</summary>
    public override void ShowSubject(object subject)
    {
        if (subject is TierChangeType) tabs.Chosen = Types.Length;
    }

    /// <summary>What was shown the last time is out of date.</summary>
    protected override void OnShown()
    {
        base.OnShown();
        foreach (var board in boards.Values) board.IsLoaded = false;
        tabs.Chosen = 0;
        ShowBoard();
    }

    private void ShowBoard()
    {
        foreach (var (tab, list) in lists.Index()) list.Active = tab == tabs.Chosen && Types[tab].Length > 1;
        (fame.Active, room.Active) = (IsFameChosen, !IsFameChosen);
        friendsOnly.Active = IsFameChosen || Chosen != LeaderBoradType.AllianceScore;
        if (IsFameChosen)
        {
            fame.ShowsFriendsOnly = friendsOnly.IsOn;
            AskForFame();
            return;
        }
        var type = Chosen;
        if (!boards.TryGetValue(type, out var chosen)) boards[type] = chosen = room.Add(new GlobalLeaderboardContent(type));
        foreach (var board in boards.Values) board.Active = board == chosen;
        chosen.ShowsFriendsOnly = friendsOnly.IsOn && friendsOnly.Active;
        if (!chosen.IsLoaded) Ask(type);
    }

    private void AskAgain()
    {
        if (IsFameChosen) AskForFame();
        else Ask(Chosen);
    }

    private void AskForFame() => NetworkController.Instance.GetLeaderboard().WithLoader().Then(reply => fame.LoadData(reply));

    private void Ask(LeaderBoradType type)
    {
        var (server, board) = (NetworkController.Instance, boards[type]);
        switch (type)
        {
            case LeaderBoradType.AllianceScore:
                server.GetAllianceLeaderboard().WithLoader().Then(reply => board.Show([.. reply.AllianceLeaderboard.Select(RankingRow.Of)]));
                break;
            case LeaderBoradType.LeagueWon or LeaderBoradType.LeagueConsecutiveWon:
                server.GetLeagueGlobalLeaderboard(Club.AllianceID, type).WithLoader().Then(reply => board.Show(
                [
                    .. reply.LeagueLeaderboard.Select(static club => RankingRow.Of(club)),
                ]));
                break;
            default:
                server.GetCupGlobalLeaderboard(Club.AllianceID, type).WithLoader().Then(reply => board.ShowWithChanges(reply.CupLeaderboard));
                break;
        }
    }
}
