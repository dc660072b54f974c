using Quendrix.Game.Ui.Popups;

namespace Quendrix.Game.Debug;

/// <summary>A tab of the <see cref="DebugPopup"/>. It is found by itself. Only developers read it, so it is in English alone.</summary>
internal abstract class DebugTool
{
    public abstract string Name { get; }

    /// <summary>What its buttons say and do.</summary>
    public abstract IEnumerable<(string Name, Action Run)> Actions { get; }

    protected static void Say(string text) => DebugTools.Instance.Say(text);

    /// <summary>What the server has changed reaches the game at its next login.</summary>
    protected static void AskToRestart() =>
        NetworkErrorPopup.Show("Debug Mode", "Debug option triggered. Please restart the game.", "Restart");
}
