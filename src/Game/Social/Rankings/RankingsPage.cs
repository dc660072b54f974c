using Quendrix.Engine.Layout;
using Quendrix.Game.Net;
using Quendrix.Game.Social.Fame;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Social.Rankings;

/// <summary>
/// All rankings, and the one by fame. Each is asked for when it is first looked at, and again by a button.
/// </summary>
[Page(Page.Rankings)]
public sealed class RankingsPage : BaseContentCanvas
{
    /// <summary>By tab, then by the choice below it.</summary>
    private static readonly Ranking[][] Rankings = [.. Ranking.All.GroupBy(static ranking => ranking.Tab).Select(static tab => tab.ToArray())];

    private readonly Tabs tabs = new([.. Rankings.Select(static tab => Localize(tab[0].Tab)), Localize("fame_tab")]);
    private readonly Segments[] lists =
    [
        .. Rankings.Select(static tab => new Segments(tab.Select(static ranking => ranking.Name)) { Place = Place.TopLeft(28, 28, float.NaN, 60), Order = 1 }),
    ];
    private readonly Dictionary<Ranking, RankingBoard> boards = [];
    private readonly FameLeaderboard fame = new() { Active = false };
    private readonly Element room = new() { Grow = 1 };
    private readonly CheckBox friendsOnly = new(Localize("rankings_friends"));

    public RankingsPage()
    {
        HighestHeight = float.PositiveInfinity;
        tabs.Changed.Add(_ => ShowBoard());
        foreach (var list in lists) list.Changed.Add(_ => ShowBoard());
        friendsOnly.Changed.Add(_ => ShowBoard());
        foreach (var list in lists) room.Add(list);
        var refresh = new TextButton(Localize("ranking_refresh"), AskAgain) { Icon = "refresh", Weight = ButtonWeight.Outlined };
        Add(new Card { Place = Place.Inside(Room), Body = [tabs, room, fame], Foot = [friendsOnly, new Gap(), refresh] });
    }

    public override object? CurrentSubject => IsFameChosen ? TierChangeType.NoChange : Chosen;

    private bool IsFameChosen => tabs.Chosen == Rankings.Length;

    private Ranking Chosen => Rankings[tabs.Chosen][lists[tabs.Chosen].Chosen];

    /// <summary>Whoever has heard of his club's fame wants to see who is more famous.</summary>
    public override void ShowSubject(object subject)
    {
        if (subject is TierChangeType) tabs.Chosen = Rankings.Length;
        if (subject is not Ranking ranking) return;
        var tab = Array.FindIndex(Rankings, tab => tab.Contains(ranking));
        lists[tab].Chosen = Array.IndexOf(Rankings[tab], ranking);
        tabs.Chosen = tab;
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
        foreach (var (tab, list) in lists.Index()) list.Active = tab == tabs.Chosen && Rankings[tab].Length > 1;
        (fame.Active, room.Active) = (IsFameChosen, !IsFameChosen);
        friendsOnly.Active = IsFameChosen || Chosen.IsOfClubs;
        if (IsFameChosen)
        {
            fame.ShowsFriendsOnly = friendsOnly.IsOn;
            AskForFame();
            return;
        }
        if (!boards.TryGetValue(Chosen, out var chosen)) boards[Chosen] = chosen = room.Add(new RankingBoard(Chosen));
        foreach (var board in boards.Values) board.Active = board == chosen;
        chosen.ShowsFriendsOnly = friendsOnly.IsOn && friendsOnly.Active;
        if (!chosen.IsLoaded) Ask();
    }

    private void AskAgain()
    {
        if (IsFameChosen) AskForFame();
        else Ask();
    }

    private void AskForFame() => NetworkController.Instance.GetLeaderboard().WithLoader().Then(reply => fame.LoadData(reply));

    private void Ask() => Chosen.Ask(Chosen.Type, boards[Chosen].Show);
}
