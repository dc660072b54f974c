namespace Quendrix.Game.Ui.Popups;

/// <summary>A popup with good news. Whoever wants to ask something of the player waits until he has closed one.</summary>
public interface ITellsOfSuccess
{
    /// <summary>Null when there were none after all.</summary>
    Success? Success { get; }
}
