using Quendrix.Engine.Nodes;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;

namespace Quendrix.Game.Squad.Saving;

/// <summary>The club's own squad can't be changed while one of its matches needs it as it is.</summary>
public sealed class LeagueSquadSaving() : SquadSaving(UserManager.Instance.SquadManager), IEachFrame
{
    private const string OtherPlayers = "error_squad_players";

    private static readonly TimeSpan Warning = TimeSpan.FromMinutes(2);

    /// <summary>The lock that the manager was warned of.</summary>
    private DateTime warned;

    private ConfirmPopup? question;

    public override bool IsLocked => TutorialManager.Instance.IsTutorialCompleted && MatchDataManager.Instance.AreSquadsLocked;

    /// <summary>Asks whether to save while that can still be done.</summary>
    public void EachFrame(float seconds)
    {
        if (question is { IsOpen: true } && IsLocked) question.Dismiss();
        if (!HasChanges || UIManager.inst!.HasActivePopup || MatchDataManager.Instance.NextSquadLock is not { } locks) return;
        var left = locks - DataManager.Instance.ServerTime;
        if (locks == warned || left <= TimeSpan.Zero || left > Warning) return;
        warned = locks;
        question = UIManager.inst.Show(new ConfirmPopup(Localize("squad_lock_title"), Localize("squad_lock_message"), answer =>
        {
            if (answer == ConfirmPopup.Result.Confirm) Save();
        }, (Localize("not_now"), Localize("save"))));
    }

    protected override void CheckCanSave(Action<bool> answer) => MatchDataManager.Instance.CanModifySquadData(answer);

    protected override void Send(Action saved) => CheckCanSave(isFree =>
    {
        if (!isFree)
        {
            IPageMenu.Current?.ShowBackDropPopup(Localize("save_squad_unavaliable"));
            return;
        }
        Repair();
        var edited = Squad.ManipulateSquadData;
        NetworkController.Instance.UpdateSquadData(edited.LineUp, Squad.GetCurrentSubSquadSetting(), edited.NewTactics)
            .WithLoader().Otherwise(Explain).Then(_ => saved());
    });

    /// <summary>Players came or went elsewhere: the squad as it is now says so itself.</summary>
    private void Explain(string error)
    {
        if (error == OtherPlayers) NetworkController.Instance.GetSquadData(Squad.SquadData.ID);
        else ServerError.Tell(error);
    }
}
