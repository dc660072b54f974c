using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Reports.Popup;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Game.Videos;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Cup.Play;

/// <summary>Says whether the club has won its cup match, and leads to the report.</summary>
public sealed class CupWinLosePopup : BasePopup
{
    private readonly bool isWin;
    private readonly Action closed;
    private readonly MatchData match;
    private readonly MatchReportData report;
    private readonly Label title;
    private readonly EmblemImage emblem = new() { Place = Place.Center(230, 230), IsOwn = true, Opacity = 0 };
    private readonly Rays lights = new() { Place = Place.Center(460, 460) };
    private readonly Confetti confetti = new();
    private readonly TextButton watchAdsButton;

    public CupWinLosePopup(MatchData match, MatchReportData report, bool isWin, Action closed)
    {
        (this.match, this.report, this.isWin, this.closed) = (match, report, isWin, closed);
        emblem.Grey = !isWin;
        var hasSecondWind = SecondWind.IsOffered(match.Time);
        Frame = new PopupFrame(Localize("cup"), width: 900)
        {
            Body =
            [
                new Element { Height = 280, Children = [lights, emblem] },
                title = new Label
                {
                    Text = Localize(isWin ? "cupwinlosepopup_title_win" : "cupwinlosepopup_title_lose"), TextAlign = Align.Center,
                    Style = Lettering.Hero with { Color = isWin ? Ink.Green : Ink.Soft }, Opacity = 0,
                },
                new Label { Text = ScoreText, Style = Lettering.Title, TextAlign = Align.Center, SmallestSize = 22 },
                new Label { Text = Localize("second_wind_info"), Style = Lettering.Note, Wraps = true, TextAlign = Align.Center, Active = hasSecondWind },
            ],
            Foot =
            [
                new Gap(),
                watchAdsButton = new TextButton(Localize("cupwinlosepopup_button_watchads"), OnWatchAdsButtonClicked)
                {
                    Icon = "video", Weight = ButtonWeight.Outlined, Active = hasSecondWind,
                },
                new TextButton(Localize("cup_match_report"), Dismiss),
            ],
        };
        Content.Add(confetti);
    }

    protected internal override bool HoldsWork => true;

    protected internal override bool GivesWay => true;

    private string ScoreText => $"{match.HomeClub.Name}  {report.homeStats.Runs} – {report.awayStats.Runs}  {match.AwayClub.Name}";

    public override void Activate()
    {
        base.Activate();
        Animate(0.3f, progress => title.Opacity = progress, EaseType.easeInOutQuad, delay: 0.2f, end: ShowEmblem);
        lights.IsOn = isWin;
        if (isWin) confetti.PlayOnce();
        Ui.SoundManager.Instance.Play(isWin ? "congrat" : "fade");
    }

    /// <summary>Where something else has closed it, as the club's next match, nobody has asked for the report.</summary>
    public override void Deactivate()
    {
        base.Deactivate();
        if (IsDismissed) Ui.UIManager.inst!.Show(new MatchReportNewPopup(match, report, reward: null, closed));
        else closed();
    }

    private void ShowEmblem()
    {
        Animate(0.5f, progress => emblem.Opacity = progress, EaseType.easeInOutQuad);
        if (isWin) Animate(0.5f, progress => emblem.Scale = new(1 + 0.4f * MathF.Sin(progress * MathF.PI) * (1 - progress)));
    }

    private void OnWatchAdsButtonClicked() => SecondWind.Watch(Dismiss, missed: () =>
    {
        watchAdsButton.Interactable = false;
        VideoAdsManager.TellUnavailable();
    });
}
