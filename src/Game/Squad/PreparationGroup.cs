using Quendrix.Engine.Layout;

namespace Quendrix.Game.Squad;

/// <summary>How well the club's squad is prepared for its next match, and what would help.</summary>
public sealed partial class PreparationGroup : Row
{
    /// <summary>Reckons it anew.</summary>
    public void UpdatePreparationLevel()
    {
    }
}
