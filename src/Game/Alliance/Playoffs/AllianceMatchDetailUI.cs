using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Game.Alliance.Nominations;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Players.Widgets;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance;
using Quendrix.Model.Alliance.League;
using Quendrix.Model.Squad.SquadValidation;

namespace Quendrix.Game.Alliance.Playoffs;

/// <summary>What the alliance does in its league now: it signs up, chooses its squad, meets another alliance, or waits.</summary>
internal sealed class AllianceMatchDetailUI : Panel, IShowsModel, IEachFrame
{
    private readonly Element steps = new() { Height = 72 };
    private readonly Row content = new(28) { Grow = 1 };
    private readonly Row lowerGroupContent = new(14) { Height = 60 };
    private readonly Label countDown = new() { Style = Lettering.Medium with { Color = Ink.White }, SmallestSize = Lettering.Smallest };

    private readonly Action openSquad;

    public AllianceMatchDetailUI(Action openSquad)
    {
        this.openSquad = openSquad;
        Fill = Surface.Banner;
        Radius = 24;
        Shadow = Surface.CardShadow;
        Flow = new ColumnFlow { Spacing = 16, Padding = new Insets(28, 22) };
        Children = [steps, content, lowerGroupContent];
    }

    private static AllianceLeagueManager League => AllianceLeagueManager.Instance;

    private static AllianceManager Manager => AllianceManager.Instance;

    /// <summary>Somebody may still lend a player.</summary>
    private static bool HasFreePlaces =>
        AllianceSquadSaving.IsDrafting && UserManager.Instance.AllianceSquadData.Players.Count is > 0 and < ValidationUtil.MAX_PLAYER_IN_SQUAD;

    public void ShowModel()
    {
        if (Manager.AllianceData is not { } alliance) return;
        steps.DestroyChildren();
        steps.Add(new LeagueWeekSteps(League.Period) { Place = Place.Fill });
        content.DestroyChildren();
        foreach (var part in lowerGroupContent.Children.Where(part => part != countDown).ToList()) part.Destroy();
        if (League.Period == AllianceLeagueStatus.PaticipationPeriod) ShowParticipation(alliance);
        else if (League.Preview is { } preview) ShowPreview(preview);
        else ShowWaiting(alliance);
        ShowLowerGroup();
        EachFrame(0);
    }

    public void EachFrame(float seconds) => countDown.Text = League.Period switch
    {
        AllianceLeagueStatus.PaticipationPeriod => AllianceLeagueTexts.CountDown(
            Manager.AllianceData?.JoinedAllianceLeague == true ? "wait_alliance_league_countdown" : "join_alliance_league_countdown", GetDate(League.Status.GetEndParticipation)),
        AllianceLeagueStatus.DraftingSquadPeriod => AllianceLeagueTexts.CountDown("drafting_period_countdown", GetDate(League.Status.GetEndDraftingSquad)),
        _ => AllianceLeagueTexts.CountDown("league_day_countdown", GetDate(League.Status.GetEndLeagueDay)),
    };

    private static DateTime GetDate(int weekday) => AllianceLeagueStatusContainer.GetComingDate(weekday, DataManager.Instance.ServerTime);

    private void ShowParticipation(AllianceData alliance)
    {
        var isIn = alliance.JoinedAllianceLeague;
        AddBadge(alliance, isGrey: !isIn);
        content.Add(Text(Localize(isIn ? "participated_alliance_league" : "not_participate_alliance_league"), Localize(isIn ? "al_draw_follows" : "al_cups_wait")));
        if (!Manager.IsLeader)
            content.Add(new Badge(48)
            {
                Text = Localize(isIn ? "participated" : "not_participated"), Color = isIn ? Ink.Gold : Surface.Tab, TextColor = Ink.Dark,
            });
        else if (isIn) content.Add(new TextButton(Localize("withdraw"), static () => Participate(false)) { Weight = ButtonWeight.Glass });
        else content.Add(new TextButton(Localize("participate"), static () => Participate(true)) { Weight = ButtonWeight.Gold });
    }

    private void ShowWaiting(AllianceData alliance)
    {
        AddBadge(alliance, isGrey: false);
        var isOver = League.Period == AllianceLeagueStatus.FinalMatchPeriod;
        content.Add(isOver ? Text(Localize($"al_league_place_{(int)alliance.CurrentTrophy}"), Localize("al_next_league")) : Text(Localize("no_alliance_match"), Localize("waiting_match")));
    }

    private void AddBadge(AllianceData alliance, bool isGrey)
    {
        var badge = content.Add(new AllianceBadge(170) { Opacity = isGrey ? 0.45f : 1 });
        badge.Set(alliance.Name, Guid.Empty);
    }

    private static Column Text(string title, string note) => new(6)
    {
        Width = 0, Grow = 1,
        Children =
        [
            new Label { Text = title, Style = Lettering.Page with { Color = Ink.White }, Wraps = true, MaxLines = 2 },
            new Label { Text = note, Style = Lettering.Body with { Color = Ink.Mint }, Wraps = true },
        ],
    };

    private void ShowPreview(AllianceLeagueMatchPreviewData preview)
    {
        var isPlaying = preview.MatchStartTime <= DataManager.Instance.ServerTime;
        content.Add(Side(preview.HomeAllianceID, preview.HomeAvgCA, preview.HomeAvgNRR, isHome: true));
        content.Add(new Column(6, align: Align.Center, horizontal: Align.Center)
        {
            Width = 260,
            Children =
            [
                new Label { Text = Localize(isPlaying ? "now_playing" : "next_alliance_match"), Style = Lettering.Note with { Color = Ink.Mint } },
                new Label { Text = Localize("al_versus"), Style = Lettering.Banner with { Color = Ink.Gold } },
                new StartLabel(preview.MatchStartTime) { Style = Lettering.Strong with { Color = Ink.White } },
            ],
        });
        content.Add(Side(preview.AwayAllianceID, preview.AwayAvgCA, preview.AwayAvgNRR, isHome: false));
    }

    /// <summary>Both look at each other.</summary>
    private static Row Side(Guid alliance, float ability, float rate, bool isHome)
    {
        var (badge, stars, align) = (new AllianceBadge(130), new QualityStarGroup(), isHome ? Align.Start : Align.End);
        badge.Set(League.NameOf(alliance), alliance);
        stars.SetQuality(ability);
        var text = new Column(6, horizontal: align)
        {
            Width = 0, Grow = 1,
            Children =
            [
                new Label { Text = League.NameOf(alliance), Style = Lettering.Title with { Color = Ink.White }, SmallestSize = Lettering.Smallest },
                new Row(12)
                {
                    Children = isHome ? [stars, Quality(ability)] : [Quality(ability), stars],
                },
                new Label
                {
                    Text = Localize("al_avg_nrr", AllianceLeagueTexts.GetDisplayNRRString(rate)), Style = Lettering.Note with { Color = Ink.Mint },
                    SmallestSize = Lettering.Smallest,
                },
            ],
        };
        return new Row(20) { Width = 0, Grow = 1, Children = isHome ? [badge, text] : [text, badge] };
    }

    private static Label Quality(float ability) => new()
    {
        Text = DataManager.Instance.Quality.GetQualityPercent(ability).FormatPercent1Point(), Style = Lettering.Note with { Color = Ink.White },
        SmallestSize = Lettering.Smallest,
    };

    private void ShowLowerGroup()
    {
        lowerGroupContent.Add(countDown).Index = 0;
        lowerGroupContent.Add(new Gap());
        if (League.AllianceLeagueTableData is not { } table) return;
        AddButton("drafting_team", openSquad).Add(new NoticeDot { Active = HasFreePlaces });
        if (League.OwnMatch is { } own) AddButton("league_detail_title", () => AllianceLeagueDetailPopup.Open(own));
        if (table.IsAllianceMatchAvailable()) AddButton("playoffs_bracket", () => UIManager.inst!.Show(new PlayoffsBracketPopup(table)));
    }

    private TextButton AddButton(string text, Action click) =>
        lowerGroupContent.Add(new TextButton(Localize(text), click) { Weight = ButtonWeight.Glass });

    private static void Participate(bool takesPart)
    {
        if (takesPart && Manager.AllianceData!.Member.Count < DataManager.Instance.AllianceConfigHelper.GetDefaultTeamMatch())
        {
            UIManager.inst!.ShowNotification(Localize("not_enough_player_to_join"));
            return;
        }
        NetworkController.Instance.SetParticepateAllianceLeague(AllianceLeagueManager.OwnAlliance, takesPart).WithLoader().Then(_ =>
        {
            Manager.AllianceData!.JoinedAllianceLeague = takesPart;
            UserManager.Instance.AllianceCompactInfo = UserManager.Instance.AllianceCompactInfo with { ParticipatedAllianceLeague = takesPart };
            UserManager.Instance.TellChange();
            UIManager.inst!.ShowNotification(Localize(takesPart ? "join_alliance_league_complete" : "withdraw_complete"));
        });
    }
}
