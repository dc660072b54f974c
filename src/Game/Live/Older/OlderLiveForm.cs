/*
 * Fetches the record of the club's last match and shows the popup that a subclass makes from it.
 * Open does the asking and waiting; Make is called only once the reply has come.
 */
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;

namespace Quendrix.Game.Live.Older;

/// <summary>Plays the record of the last match that the club has played, in some way.</summary>
internal abstract class OlderLiveForm : IOlderForm
{
    public abstract string Name { get; }

    public void Open()
    {
        var match = MatchDataManager.Instance.LastMatchPlayed;
        // An empty ID means that there is no match to ask for, so a notice is shown and no request
        // is sent.
        if (match.ID == Guid.Empty) UIManager.inst!.ShowNotification(Localize("match_report_unavailable"));
        else
            NetworkController.Instance.GetMatchRecord(match.ID).WithLoader().Then(reply => UIManager.inst?.Show(Make(new MatchToWatch(match, reply), reply)));
    }

    protected abstract BasePopup Make(MatchToWatch match, Model.Live.LiveMatchReply reply);
}
