using Quendrix.Game.Core;
using Quendrix.Game.Notifications;
using Quendrix.Model.Ground;

namespace Quendrix.Game.Ground;

/// <summary>The builders are done.</summary>
internal sealed class BuildingReminder : Reminder
{
    public override LocalNotificationType Type => LocalNotificationType.BuildingUpgradeDone;

    public override string Page => Ui.Pages.Page.Ground;

    public override IEnumerable<Occasion> FindOccasions()
    {
        var club = UserManager.Instance.ClubData!;
        if (club.CurrentFacilityUpgrade == FacilityType.None) yield break;
        var building = $"{club.CurrentFacilityUpgrade}";
        yield return new Occasion(club.FacilityUpgradeDoneDate - DataManager.Instance.ServerTime,
            Localize("renovation_done_message", Localize(building)), Localize("renovation_done_title")) { About = ("FacilityType", building) };
    }
}
