using Quendrix.Server.Events;

namespace Quendrix.Server.Live;

/// <summary>A manager's match is over.</summary>
public abstract record MatchPlayed(Guid Club, PlayedMatch Match) : Happening(Club)
{
    public bool IsWon => Match.Winner.Club.ID == Club;
}
