using Quendrix.Game.Services;

namespace Quendrix.Game.Home.Menu;

/// <summary>When a page opens, and what is written down then.</summary>
public sealed record PageRule(string Key)
{
    /// <summary>Closed while the club's league rests. The server is asked each time.</summary>
    public bool NeedsSeason { get; init; }

    /// <summary>Doesn't wait until the home page has started.</summary>
    public bool OpensAtOnce { get; init; }

    /// <summary>Opens while a match of the club is played, when all others are closed.</summary>
    public bool OpensInMatch { get; init; }

    /// <summary>Others open it, and the menu has no button for it.</summary>
    public bool IsHidden { get; init; }

    /// <summary>Written down each time, beside the visit, with who asked for the page.</summary>
    public AnalyticEventID? OpenEvent { get; init; }
}
