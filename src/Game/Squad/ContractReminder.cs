using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Notifications;
using Quendrix.Game.Squad.LineUp;
using Quendrix.Model.Players;

namespace Quendrix.Game.Squad;

/// <summary>A player leaves with the season, while there is still time to keep him.</summary>
internal sealed class ContractReminder : Reminder
{
    /// <summary>The league ends a day after its last match, and contracts are worth a thought three days before that.</summary>
    private const int DaysBeforeLastMatch = 2;

    public override LocalNotificationType Type => LocalNotificationType.PlayerContractExpire;

    public override string Page => Ui.Pages.Page.Squad;

    public override object Subject => NodeType.Contract;

    public override IEnumerable<Occasion> FindOccasions()
    {
        var lastDay = MatchDataManager.Instance.LastMatchInSeasonLocalDate;
        var ending = UserManager.Instance.SquadData?.Players.Find(static player => player.ContractDuration <= 1 && player.Age < player.RetireAge);
        if (lastDay == default || ending is null) yield break;
        var delay = lastDay.AddDays(-DaysBeforeLastMatch) - Engine.Stage.Current.Time.GetLocalNow().DateTime;
        yield return new Occasion(delay, Localize("player_contract_expire_message", PlayerUtils.GetShortName(ending))) { About = ("PlayerId", $"{ending.ID}") };
    }
}
