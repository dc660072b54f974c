using Quendrix.Engine.Layout;

namespace Quendrix.Game.Alliance;

/// <summary>A tab of the alliance's page, for its members. Found by itself.</summary>
public interface IAllianceTab
{
    /// <summary>The key of its text, by which <see cref="AlliancePage.OpenTab"/> knows it.</summary>
    string Name { get; }

    /// <summary>From left to right: members 0, sponsors 1, assignments 2, donations 3.</summary>
    int Order { get; }

    /// <summary>Something can be claimed there.</summary>
    bool HasNews => false;

    /// <summary>Called when the tab is first looked at.</summary>
    Element Create();
}
