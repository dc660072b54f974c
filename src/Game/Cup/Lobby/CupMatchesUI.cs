using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Cup.Play;
using Quendrix.Game.Cup.Prizes;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Cup;

namespace Quendrix.Game.Cup.Lobby;

/// <summary>The cups side by side. A league match that is near closes them all.</summary>
internal sealed class CupMatchesUI : Element, IEachFrame
{
    /// <summary>Its name while there is time for a match. The assistant invites to the first one then.</summary>
    private const string FreeCup = nameof(FreeCup);

    /// <summary>Its name while a league match is in the way of all cups. She says when there is time again.</summary>
    private const string BusyCup = nameof(BusyCup);

    /// <summary>Others play on meanwhile.</summary>
    private static readonly TimeSpan refreshTime = TimeSpan.FromMinutes(1);

    private readonly Row content = new(28, vertical: Align.Stretch) { Place = Place.Fill };
    private readonly EmptyNote cupLobbyStatusText = new("", picture: "cup");
    private readonly Card cupLobbyStatusScreen;
    private readonly CupResults results;
    private List<CupLobbyData> shown = [];
    private bool isDoingNetworkRequest;
    private DateTime asked;

    public CupMatchesUI()
    {
        results = Add(new CupResults());
        Add(content);
        cupLobbyStatusScreen = Add(new Card { Place = Place.Fill, Active = false, Body = [cupLobbyStatusText] });
    }

    /// <summary>Told when the lobby shows what the server knows now.</summary>
    public Action<CupLobbyReply>? Loaded { get; init; }

    /// <summary>The reward for the wins of the day is earned.</summary>
    public bool IsRewardWaiting =>
        UserManager.Instance.ClubData!.DailyCupRewardData is [var next, ..] && next.CurrentWin >= next.WinsNeeded;

    public bool MayRefresh =>
        !isDoingNetworkRequest && !cupLobbyStatusScreen.Active && !results.IsOffering && !UIManager.inst!.HasActivePopup;

    public void EachFrame(float seconds)
    {
        var (matches, now) = (MatchDataManager.Instance, DataManager.Instance.ServerTime);
        var isBusy = matches.TryGetCupLockedTime(out _, out _) == MatchDataManager.CupLockedTimeStatus.MatchDataManagerBusy;
        cupLobbyStatusScreen.Active = isBusy || matches.AreCupsLocked;
        content.Active = !cupLobbyStatusScreen.Active;
        if (cupLobbyStatusScreen.Active) cupLobbyStatusText.Text = Localize(isBusy ? "cup_lobby_status_busy" : "cup_lobby_status_locking");
        Name = shown.Exists(cup => cup.IsOpenAt(now) && !CupPlay.HasLeagueMatch(cup)) ? FreeCup : shown.Exists(CupPlay.HasLeagueMatch) ? BusyCup : "";
        if (MayRefresh && now >= asked + refreshTime) SetLobbyInfo();
    }

    /// <summary>A match may have changed points and places.</summary>
    public void Refresh()
    {
        if (IsShown) SetLobbyInfo();
    }

    /// <summary>Cups often end together, and one look is enough for all.</summary>
    public void RefreshSoon()
    {
        (isDoingNetworkRequest, shown) = (true, []);
        Run(RefreshLater());
    }

    private void SetLobbyInfo()
    {
        (isDoingNetworkRequest, asked) = (true, DataManager.Instance.ServerTime);
        if (content.Children.Count == 0) content.Add(new Loading());
        NetworkController.Instance.GetCupLobbyInfo()
            .Always(() => isDoingNetworkRequest = false)
            .Otherwise(_ =>
            {
                // Cups that are on the screen go on.
                if (shown.Count == 0) Show(new Card
                {
                    Width = 0, Grow = 1, Body = [new EmptyNote(Localize("cup_lobby_failed"), new TextButton(Localize("ask_again"), SetLobbyInfo))],
                });
            })
            .Then(reply =>
            {
                PopulateNodes(reply.CupData);
                CupMatchEnd.TellLast(Refresh);
                results.Offer(reply.UnClaimedRewards);
                Loaded?.Invoke(reply);
            });
    }

    protected override void OnShown()
    {
        base.OnShown();
        SetLobbyInfo();
    }

    /// <summary>While nothing is new, whoever is about to press a button finds it there.</summary>
    private void PopulateNodes(List<CupLobbyData> cups)
    {
        var chosen = CupList.Choose(cups, DataManager.Instance.ServerTime);
        if (chosen.SequenceEqual(shown)) return;
        Show([.. chosen.Select(cup => new CupMatchNode(this, cup))]);
        shown = chosen;
    }

    private void Show(params Element[] nodes)
    {
        shown = [];
        content.DestroyChildren();
        foreach (var node in nodes) content.Add(node);
    }

    private IEnumerator<Wait> RefreshLater()
    {
        yield return Wait.Seconds(1);
        SetLobbyInfo();
    }
}
