using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Net;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Squad.Saving;

/// <summary>The club's own squad can't be changed while one of its matches needs it as it is.</summary>
public sealed class LeagueSquadSaving() : SquadSaving(UserManager.Instance.SquadManager)
{
    private const string OtherPlayers = "error_squad_players";

    protected override void Send(Action saved) => MatchDataManager.Instance.CanModifySquadData(isFree =>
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
