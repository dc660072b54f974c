using Quendrix.Game.Alliance.Playoffs;
using Quendrix.Game.Alliance.Reminders;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Squad.Saving;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Alliance;

namespace Quendrix.Game.Alliance.Nominations;

/// <summary>The squad that the alliance's members choose together. Who hasn't seen what another has saved looks at it first, and keeps his own edits.</summary>
internal sealed class AllianceSquadSaving() : SquadSaving(UserManager.Instance.AllianceSquadManager)
{
    public static bool IsDrafting => AllianceLeagueManager.Instance.Period == AllianceLeagueStatus.DraftingSquadPeriod;

    protected override void CheckCanSave(Action<bool> answer) => answer(IsDrafting);

    protected override void Send(Action saved)
    {
        if (!IsDrafting)
        {
            IPageMenu.Current?.ShowBackDropPopup(Localize("save_alliance_squad_unavaliable"));
            return;
        }
        Repair();
        var edited = Squad.ManipulateSquadData;
        NetworkController.Instance.UpdateAllianceSquadData(edited.LineUp, Squad.GetCurrentSubSquadSetting(), edited.NewTactics, Squad.SquadData.Revision)
            .WithLoader().Otherwise(Explain).Then(reply =>
            {
                saved();
                AllianceSquadReminder.OnAllianceLeagueSquadSaved();
                AnalyticManager.Instance.Report(AnalyticEventID.Save_Team_Information);
                AllianceLeagueManager.TakeSquad(reply);
            });
    }

    private static void Explain(string error)
    {
        ServerError.Tell(error);
        AllianceLeagueManager.Instance.LoadSquad();
    }
}
