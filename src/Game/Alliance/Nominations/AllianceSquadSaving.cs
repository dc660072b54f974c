using Quendrix.Game.Alliance.Playoffs;
using Quendrix.Game.Alliance.Reminders;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Squad.Saving;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Model.Alliance;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Model.Squad.Sharing;

namespace Quendrix.Game.Alliance.Nominations;

/// <summary>
/// The squad that the alliance's members choose together. What others have saved meanwhile stays, beside what the manager has changed; he
/// is asked only where both have changed the same.
/// </summary>
internal sealed class AllianceSquadSaving() : SquadSaving(UserManager.Instance.AllianceSquadManager)
{
    private const string ChangedMeanwhile = "error_al_squad_changed";

    public static bool IsDrafting => AllianceLeagueManager.Instance.Period == AllianceLeagueStatus.DraftingSquadPeriod;

    protected override void CheckCanSave(Action<bool> answer) => answer(IsDrafting);

    protected override void Send(Action saved) => Send(saved, []);

    /// <param name="takenOver">What others have saved meanwhile.</param>
    private void Send(Action saved, IReadOnlyList<SquadChange> takenOver)
    {
        if (!IsDrafting)
        {
            IPageMenu.Current?.ShowBackDropPopup(Localize("save_alliance_squad_unavaliable"));
            return;
        }
        Repair();
        var edited = Squad.ManipulateSquadData;
        NetworkController.Instance.UpdateAllianceSquadData(edited.LineUp, Squad.GetCurrentSubSquadSetting(), edited.NewTactics, Squad.SquadData.Revision)
            .WithLoader().Otherwise(error => Explain(error, saved, takenOver)).Then(reply =>
            {
                saved();
                AllianceSquadReminder.OnAllianceLeagueSquadSaved();
                AnalyticManager.Instance.Report(AnalyticEventID.Save_Team_Information);
                AllianceLeagueManager.TakeSquad(reply);
                if (takenOver.Count > 0)
                    UIManager.inst!.Show(new MessagePopup(Localize("al_squad_joined_title"), Localize("al_squad_joined", Tell(takenOver))));
            });
    }

    private void Explain(string error, Action saved, IReadOnlyList<SquadChange> takenOver)
    {
        if (error != ChangedMeanwhile) ServerError.Tell(error);
        else NetworkController.Instance.GetAllianceSquadData(UserManager.Instance.ClubData!.ID).WithLoader()
            .Then(reply => Join(reply.AllianceSquadData, saved, takenOver));
    }

    /// <summary>A manager who closes the question without an answer is asked again when he next saves.</summary>
    private void Join(SquadData others, Action saved, IReadOnlyList<SquadChange> takenOver)
    {
        if (Squad.Merge(others) is not { } merge)
        {
            Squad.Take(others);
            UserManager.Instance.TellChange();
            return;
        }
        if (merge.Clashes.Count == 0) GoOn(ownWins: true);
        else
            UIManager.inst!.Show(new ConfirmPopup(Localize("al_squad_clash_title"), Localize("al_squad_clash", Tell(merge.Clashes)), answer =>
        {
            if (answer != ConfirmPopup.Result.Close) GoOn(ownWins: answer == ConfirmPopup.Result.Confirm);
        }, (Localize("al_squad_theirs"), Localize("al_squad_mine"))));

        void GoOn(bool ownWins)
        {
            Squad.Take(others, merge.Choose(ownWins));
            UserManager.Instance.TellChange();
            Send(saved, [.. takenOver, .. merge.TakenOver]);
        }
    }

    private string Tell(IEnumerable<SquadChange> changes) => string.Join('\n', changes.Select(Describe));

    private string Describe(SquadChange change)
    {
        var players = change.Players.Select(player => Squad.SquadData.GetPlayerData(player) ?? Squad.ManipulateSquadData.GetPlayerData(player));
        var names = players.OfType<PlayerData>().Select(PlayerUtils.GetShortName);
        var part = Localize($"al_change_{change.Part}");
        return change.Players.Count == 0 ? $"• {part}" : $"• {part}: {string.Join(", ", names)}";
    }
}
