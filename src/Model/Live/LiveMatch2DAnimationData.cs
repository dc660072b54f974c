using System.Drawing;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Reports;
using Quendrix.Model.Squad;

namespace Quendrix.Model.Live;

/// <summary>All that the field needs to show one ball: who stands where, and what it came to.</summary>
public sealed partial class LiveMatch2DAnimationData
{
    public required LiveMatchData liveMatchData { get; init; }
    public Guid userClubId { get; init; }

    /// <summary>
    /// What the ball came to: not hit, caught on the ground, a four, a six or one of the five dismissals. Undefined when it was
    /// only a wide or no-ball.
    /// </summary>
    public MatchRecordEvent.Event eventType { get; set; }

    /// <summary>The batsman who is out.</summary>
    public Guid outActor { get; set; }
    public Guid outMaker { get; set; }

    /// <summary>Who caught the ball, in the air or on the ground.</summary>
    public Guid catcher { get; set; }

    /// <summary>Runs of the ball; before a run out those that were completed.</summary>
    public int batsmanDoRun { get; set; }
    public MatchTimeLine timeLine { get; set; }

    /// <summary>The fielders stand in the formation of the first six overs.</summary>
    public bool isPowerPlayMode { get; set; }

    public List<UnitLineUp> bowlTeamLineUp { get; set; } = [];
    public List<UnitLineUp> batsTeamLineUp { get; set; } = [];
    public Color bowlTeamColor { get; set; }
    public Color batsTeamColor { get; set; }
    public TeamData bowlTeam { get; set; } = new();
    public TeamData batsTeam { get; set; } = new();

    public Guid bowler { get; set; }
    public Guid wicketKeeper { get; set; }

    /// <summary>The one who faces the ball.</summary>
    public Guid batsManA { get; set; }
    public Guid batsManB { get; set; }

    /// <summary>These four have taken over their part with this ball; empty for who had it before.</summary>
    public Guid assignBatsmanA { get; set; }
    public Guid assignBatsmanB { get; set; }
    public Guid assignBowler { get; set; }
    public Guid assignWicketkeeper { get; set; }

    /// <summary>Who left the field before this ball, and who came for him.</summary>
    public Guid playerOut { get; set; }
    public Guid playerIn { get; set; }

    /// <summary>All balls of a match have one seed.</summary>
    public int randomSeed { get; set; }
}
