using Quendrix.Engine.Nodes;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Model.Squad;

namespace Quendrix.Game.Squad.Saving;

/// <summary>Sends the edits of a squad to the server, and asks what to do with them before the manager leaves its page.</summary>
public abstract class SquadSaving(SquadManager squad) : Node, IShowsModel
{
    private const float SecondsInTutorial = 0.5f;

    public bool HasChanges => squad.IsDataChanged;

    /// <summary>What is changed now can be saved only later.</summary>
    public virtual bool IsLocked => false;

    protected SquadManager Squad => squad;

    public void ShowModel()
    {
        if (HasChanges && TutorialManager.Instance.IsTutorialCompleted) IPageMenu.Current!.StayOnPage = AskBeforeLeaving;
        else LetGo();
    }

    /// <param name="saved">Runs when the server has them. When it refuses, it says why, and they are kept.</param>
    public void Save(Action? saved = null)
    {
        if (TutorialManager.Instance.IsTutorialCompleted) Send(() =>
        {
            squad.ApplyChange();
            IPageMenu.Current?.ShowBackDropPopup(Localize("saved_changes"));
            saved?.Invoke();
        });
        else SaveInTutorial();
    }

    public void Cancel()
    {
        squad.ReverseChange();
        UserManager.Instance.TellChange();
    }

    /// <summary>For what can't be done with a squad that has unsaved changes.</summary>
    public void SettleFirst(Action goOn)
    {
        if (HasChanges) AskBeforeLeaving(goOn);
        else goOn();
    }

    protected abstract void CheckCanSave(Action<bool> answer);

    protected abstract void Send(Action saved);

    /// <summary>No edit leads to an error, but places can have been left empty, and players can have left since the squad was last saved.</summary>
    protected void Repair()
    {
        squad.ManipulateSquadData.FillGaps();
        SquadBuilder.Mend(squad.ManipulateSquadData, DataManager.Instance.ServerTime);
    }

    protected override void OnShown()
    {
        base.OnShown();
        squad.PlayersChanged += TellChange;
    }

    protected override void OnHidden()
    {
        squad.PlayersChanged -= TellChange;
        LetGo();
        base.OnHidden();
    }

    private static void TellChange(bool areEditsKept) => UIManager.inst!.Show(new MessagePopup(
        Localize("squad_changed_title"), Localize(areEditsKept ? "squad_changed_kept" : "squad_changed_lost")));

    private void LetGo()
    {
        if (IPageMenu.Current is { } menu && menu.StayOnPage == AskBeforeLeaving) menu.StayOnPage = null;
    }

    /// <summary>What can't be saved now holds nobody back. It is still there when he returns.</summary>
    private void AskBeforeLeaving(Action leave) => CheckCanSave(canSave =>
    {
        if (canSave) Ask(leave);
        else leave();
    });

    private void Ask(Action leave) => UIManager.inst!.Show(new ConfirmPopup(
        Localize("squad_change_title"), Localize("squad_change_message"), answer =>
        {
            if (answer == ConfirmPopup.Result.Confirm) Save(leave);
            if (answer != ConfirmPopup.Result.Cancel) return;
            Cancel();
            leave();
        }, (Localize("do_not_save"), Localize("save"))));

    /// <summary>The club isn't the manager's own yet, so the server hears nothing.</summary>
    private void SaveInTutorial()
    {
        LoaderPopup.Show();
        After(SecondsInTutorial, () =>
        {
            squad.ApplyChange();
            LoaderPopup.Hide();
            UserManager.Instance.TellChange();
        });
    }
}
