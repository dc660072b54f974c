using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Fixtures.Older;

internal sealed class TimePickerForm : IOlderForm
{
    public string Name => "Fixtures: put off a match";

    /// <summary>For the next match at home, as only hosts may put one off.</summary>
    public void Open()
    {
        var (now, club) = (DataManager.Instance.ServerTime, UserManager.Instance.ClubData!.ID);
        var match = MatchDataManager.Instance.OwnMatches.FirstOrDefault(match => match.HomeClub.ID == club && match.Time > now);
        if (match.ID == Guid.Empty) UIManager.inst!.ShowNotification(Localize("error_match_time"));
        else NetworkController.Instance.GetMatchContraint(match.ID).WithLoader().Then(reply =>
        {
            var range = MatchTimeRange.Of(match.Time, reply.ReservedTime);
            if (range.IsOpen) UIManager.inst?.Show(new TimePickerPopup(match, range));
            else UIManager.inst?.ShowNotification(Localize("error_match_time"));
        });
    }
}
