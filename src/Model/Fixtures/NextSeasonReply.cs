using Quendrix.Model.Wire;

namespace Quendrix.Model.Fixtures;

/// <summary>The club has entered the next season.</summary>
public sealed record NextSeasonReply(DateTime LeagueStartTimeStamp) : ServerReply;
