using Quendrix.Model.Rewards;
using Quendrix.Model.Wire;

namespace Quendrix.Model.Fixtures;

/// <summary>The club has entered the next season.</summary>
/// <param name="DailyReward">It grows with the league.</param>
public sealed record NextSeasonReply(DateTime LeagueStartTimeStamp, DailyRewardData DailyReward) : ServerReply;
