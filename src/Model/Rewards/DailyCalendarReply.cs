using Quendrix.Model.Wire;

namespace Quendrix.Model.Rewards;

/// <summary>Where the manager stands in the calendar of login rewards.</summary>
public sealed record DailyCalendarReply(DailyRewardData DailyReward) : ServerReply;
