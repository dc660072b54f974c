using System.Globalization;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Cup.Play;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Cup;
using SkiaSharp;

namespace Quendrix.Game.Cup.Lobby;

/// <summary>One of the cups: where the club stands in it, how long it runs, and the button to play.</summary>
internal sealed class CupMatchNode : Card, IEachFrame
{
    private static readonly SKColor defaultHeaderBgColor = 0xFFE9C833;

    private readonly CupMatchesUI lobby;
    private readonly CupLobbyData cup;
    private readonly Label timerLabel = new() { Style = Lettering.Medium, TextAlign = Align.Center, SmallestSize = Lettering.Smallest };
    private readonly TextButton playButton;
    private bool isFinished;

    public CupMatchNode(CupMatchesUI lobby, CupLobbyData cup)
    {
        (this.lobby, this.cup) = (lobby, cup);
        (Width, Grow) = (0, 1);
        Name = Title = cup.Title;
        Accent = ParseColor(cup.colorCode);
        Padding = new Insets(20, 16);
        Spacing = 12;
        playButton = new TextButton("", Play) { Weight = ButtonWeight.Gold, Width = 0, Grow = 1 };
        Body = cup.isOpenClub ? [.. MakeScores(), timerLabel] : [new EmptyNote(Localize("cup_lobby_status_comming_soon"), picture: "cup")];
        Foot = [new IconButton("scoreboard", () => CupLeaderBoardPopup.Open(cup)) { Hint = Localize("rankings"), Weight = ButtonWeight.Outlined }, playButton];
        HasFoot = cup.isOpenClub;
    }

    private static DateTime Now => DataManager.Instance.ServerTime;

    public void EachFrame(float seconds)
    {
        if (isFinished) return;
        var now = Now;
        var (text, until) = now < cup.StartTime ? ("cup_lobby_waiting", cup.StartTime)
            : (now < cup.LockTime ? "cup_lobby_ongoing" : "cup_lobby_calculating", cup.EndTime);
        timerLabel.Text = Localize(text, (until > now ? until - now : TimeSpan.Zero).ToString(@"hh\:mm\:ss", CultureInfo.InvariantCulture));
        ShowPlayButton(cup.IsOpenAt(now));
        // While something else goes on, the next cup waits.
        if (now >= cup.EndTime && lobby.MayRefresh)
        {
            isFinished = true;
            lobby.RefreshSoon();
        }
    }

    /// <summary>The club's own row comes first only while it leads.</summary>
    private IEnumerable<CupScore> MakeScores()
    {
        var own = new CupScore(Localize("cup_lobby_your_score"), cup.MyPlace == 0 ? null : cup.MyPoints, cup.MyPrize, isOwn: true);
        var other = new CupScore(Localize(cup.MyPlace == 1 ? "cup_lobby_second_place_score" : "cup_lobby_first_place_score"),
            cup.LeaderPlace == 0 ? null : cup.LeaderPoints, cup.LeaderPrize, isOwn: false);
        return cup.MyPlace == 1 ? [own, other] : [other, own];
    }

    /// <summary>A reward that waits has to be claimed first.</summary>
    private void ShowPlayButton(bool isOpen)
    {
        playButton.Interactable = isOpen && !lobby.IsRewardWaiting;
        playButton.Text = Localize(lobby.IsRewardWaiting ? "cup_lobby_claim_daily_rewards_button" : isOpen ? "cup_lobby_play_button" : "cup_lobby_closed");
    }

    private void Play() => new CupPlay(cup, lobby.Refresh).Start();

    private static SKColor ParseColor(string code) =>
        code.Length >= 6 && uint.TryParse(code.AsSpan(0, 6), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var color)
            ? new SKColor(0xFF000000 | color) : defaultHeaderBgColor;
}
