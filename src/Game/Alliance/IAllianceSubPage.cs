using Quendrix.Engine.Layout;

namespace Quendrix.Game.Alliance;

/// <summary>A sub-page beside the alliance's own, as its league. Found by itself.</summary>
public interface IAllianceSubPage
{
    /// <summary>The key of its name.</summary>
    string Name { get; }

    /// <summary>Asked again after each reply: sub-pages come and go with the alliance's week.</summary>
    bool IsOpen { get; }

    /// <summary>Called once, when it is first open.</summary>
    Element Create();
}
