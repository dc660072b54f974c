using Quendrix.Model.Club;
using Quendrix.Model.Fixtures;

namespace Quendrix.Model.Cup;

/// <summary>A club in a cup.</summary>
public sealed class Participant
{
    public Guid ClubId { get; set; }
    public string ClubName { get; set; } = "";
    public ClubEmblemData? ClubEmblem { get; set; }
    public ClubPoints ClubPoints { get; set; } = new();
    public DateTime DateOfLastGame { get; set; }
}
