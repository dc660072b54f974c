using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Game.Alliance.Nominations;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance;
using Quendrix.Model.Alliance.League;
using Quendrix.Model.Squad.SquadValidation;

namespace Quendrix.Game.Alliance.Playoffs;

/// <summary>What the alliance does in its league now: it signs up, chooses its squad, or meets another alliance.</summary>
internal sealed class AllianceMatchDetailUI : Card, IShowsModel, IEachFrame
{
    private readonly Column content = new(14) { Grow = 1 };
    private readonly Label state = new() { Style = Lettering.Medium, Width = 0, Grow = 1, Wraps = true, MaxLines = 2, SmallestSize = Lettering.Smallest };
    private readonly Badge role = new(48);
    private readonly TextButton signButton = new("");
    private readonly AnswerOnce once = new();
    private readonly TextButton bracketButton = new(Localize("playoffs_bracket"), ShowBracket) { Weight = ButtonWeight.Outlined };
    private readonly TextButton squadButton;
    private readonly NoticeDot freePlaces = new();

    public AllianceMatchDetailUI(Action openSquad)
    {
        squadButton = new TextButton(Localize("drafting_team"), openSquad);
        squadButton.Add(freePlaces);
        signButton.Clicked.Add(() => once.Do(static () => Participate(Manager.AllianceData?.JoinedAllianceLeague == false)));
        (Body, Foot) = ([content], [state, role, signButton, bracketButton, squadButton]);
    }

    /// <summary>The playoffs stand beside it.</summary>
    public bool HasNeighbour
    {
        set => bracketButton.Active = !value && League.Bracket is not null;
    }

    private static AllianceLeagueManager League => AllianceLeagueManager.Instance;

    private static AllianceManager Manager => AllianceManager.Instance;

    /// <summary>Somebody may still lend a player.</summary>
    private static bool HasFreePlaces =>
        AllianceSquadSaving.IsDrafting && UserManager.Instance.AllianceSquadData.Players.Count is > 0 and < ValidationUtil.MAX_PLAYER_IN_SQUAD;

    public void ShowModel()
    {
        if (Manager.AllianceData is not { } alliance) return;
        content.DestroyChildren();
        ShowButtons(alliance);
        if (League is { OwnMatch: { } own, Bracket: { } bracket }) ShowMatch(own, bracket);
        else
        {
            (Title, Note, Padding) = ("", "", default);
            content.Add(new LeagueInvitation(alliance, League.Period) { Grow = 1 });
        }
        EachFrame(0);
    }

    public void EachFrame(float seconds) => state.Text = League.Period switch
    {
        AllianceLeagueStatus.None => LeagueDays.TellNextLeague(),
        AllianceLeagueStatus.PaticipationPeriod => AllianceLeagueTexts.CountDown(
            Manager.AllianceData?.JoinedAllianceLeague == true ? "wait_alliance_league_countdown" : "join_alliance_league_countdown",
            GetDate(League.Status.GetEndParticipation)),
        AllianceLeagueStatus.DraftingSquadPeriod => AllianceLeagueTexts.CountDown("drafting_period_countdown", GetDate(League.Status.GetEndDraftingSquad)),
        AllianceLeagueStatus.SemiFinalMatchPeriod => IsOver(League.OwnMatch) ? LeagueDays.TellFinalists() : LeagueDays.TellSettled(),
        _ when !IsOver(League.OwnMatch) => LeagueDays.TellSettled(),
        _ when League.AllianceLeagueTableData?.TeamMatch.TrueForAll(IsOver) == true => LeagueDays.TellNextLeague(),
        _ => Localize("al_cups_follow"),
    };

    private static bool IsOver(AllianceLeagueMatchDataModel? teams) => teams?.Matches.TrueForAll(static match => match.MatchDone) != false;

    private static DateTime GetDate(int weekday) => AllianceLeagueStatusContainer.GetComingDate(weekday, DataManager.Instance.ServerTime);

    private static void ShowBracket() => UIManager.inst!.Show(new PlayoffsBracketPopup(League.Bracket!));

    private void ShowMatch(AllianceLeagueMatchDataModel own, Bracket bracket)
    {
        var place = Array.IndexOf(bracket.Places, AllianceLeagueManager.OwnAlliance) + 1;
        (Title, Note) = (Localize(place > 0 ? $"al_league_place_{place}" : bracket.NameOf(own.Pairing)), AllianceLeagueTexts.Day(own.FirstMatchTime));
        Padding = new Insets(28, 20);
        content.Add(new PairingHead(own.Pairing, bracket.GetPoints(own.Pairing), own));
        foreach (var match in own.Matches.OrderBy(static match => match.Time))
            content.Add(new TeamMatchNode(match, League.AllianceLeagueTableData!.CompletedMatch.GetValueOrDefault(match.ID), League.Clubs) { Grow = 1 });
    }

    private void ShowButtons(AllianceData alliance)
    {
        var (isIn, canSign) = (alliance.JoinedAllianceLeague, League.Period == AllianceLeagueStatus.PaticipationPeriod);
        (role.Active, signButton.Active) = (canSign && !Manager.IsLeader, canSign && Manager.IsLeader);
        (role.Text, role.Color, role.TextColor) = (Localize(isIn ? "participated" : "not_participated"), isIn ? Ink.Gold : Surface.Tab, Ink.Dark);
        var before = signButton.Text;
        (signButton.Text, signButton.Weight) = isIn ? (Localize("withdraw"), ButtonWeight.Outlined) : (Localize("participate"), ButtonWeight.Gold);
        // Whoever was about to sign up doesn't withdraw by that press, as another leader or he himself was faster.
        if (before.Length > 0 && before != signButton.Text) once.Rest();
        squadButton.Active = League.OwnMatch is not null;
        squadButton.Weight = AllianceSquadSaving.IsDrafting ? ButtonWeight.Main : ButtonWeight.Outlined;
        freePlaces.Active = HasFreePlaces;
    }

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
