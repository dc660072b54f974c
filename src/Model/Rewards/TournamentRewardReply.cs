using Quendrix.Model.Wire;

namespace Quendrix.Model.Rewards;

/// <summary>How the last season ended for the club, and what that earned it.</summary>
public sealed record TournamentRewardReply(TournamentRewardData TournamentRewardData) : ServerReply;
