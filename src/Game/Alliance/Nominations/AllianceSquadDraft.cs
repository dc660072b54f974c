using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Alliance.Playoffs;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Squad;
using Quendrix.Game.Squad.LineUp;
using Quendrix.Game.Squad.Tactics;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Squad.SquadValidation;

namespace Quendrix.Game.Alliance.Nominations;

/// <summary>The alliance's squad on the same field as the manager's own. Each member lends players of his club.</summary>
internal sealed class AllianceSquadDraft : Element, IShowsModel
{
    private const float FootHeight = 84;

    private readonly Element lineUp = new() { Place = Place.Fill };
    private readonly Element tactics = new() { Place = Place.Fill, Active = false };
    private readonly Label count = new() { Style = Lettering.Medium with { Color = Ink.White }, SmallestSize = Lettering.Smallest };
    private readonly TextButton lendButton;

    public AllianceSquadDraft(Action back)
    {
        var squad = UserManager.Instance.AllianceSquadManager;
        var saving = Add(new AllianceSquadSaving());
        lineUp.Add(new BarLine(Localize("drafting_team")) { Back = () => saving.SettleFirst(back) });
        lineUp.Add(new SquadContent(new SquadEditor(squad), saving, () => ShowTactics(true), AllianceSquadTableUI.ShortColumns)
        {
            Place = Place.Inside(new Insets(0, 112, 0, FootHeight)),
        });
        lineUp.Add(new Panel
        {
            Place = Place.Bottom(FootHeight), Fill = Surface.DarkFoot, Flow = new RowFlow { Spacing = 16, Padding = new Insets(32, 0) },
            Children =
            [
                count, new Gap(), lendButton = new TextButton(Localize("al_lend"), Nominate) { Weight = ButtonWeight.Gold },
            ],
        });
        tactics.Add(new BarLine(Localize("tactics")) { Back = () => ShowTactics(false) });
        tactics.Add(new TacticPage(squad, saving) { Place = Place.Inside(new Insets(0, 112, 0, 0)) });
        Add(lineUp);
        Add(tactics);
    }

    public void ShowModel()
    {
        var players = UserManager.Instance.AllianceSquadData.Players.Count;
        count.Text = Localize("al_squad_count", players, ValidationUtil.MAX_PLAYER_IN_SQUAD);
        lendButton.Interactable = AllianceSquadSaving.IsDrafting && players < ValidationUtil.MAX_PLAYER_IN_SQUAD;
    }

    private static void Nominate()
    {
        var (squad, now) = (UserManager.Instance.AllianceSquadData, DataManager.Instance.ServerTime);
        var free = UserManager.Instance.SquadData.Players.FindAll(player => !squad.IsInSquad(player.ID) && !player.IsPlayerInjured(now));
        UIManager.inst!.Show(new NominateOneMorePlayerPopup(free, static player =>
            NetworkController.Instance.AddPlayerToAllianceSquad(UserManager.Instance.ClubData!.ID, player.ID).WithLoader().Then(reply =>
            {
                AllianceLeagueManager.TakeSquad(reply);
                AnalyticManager.Instance.Report(AnalyticEventID.Player_25th_Added, ("starLevel", DataManager.Instance.Quality.GetStarFromCA(player.CA)));
            })));
    }

    private void ShowTactics(bool isOpen) => (lineUp.Active, tactics.Active) = (!isOpen, isOpen);
}
