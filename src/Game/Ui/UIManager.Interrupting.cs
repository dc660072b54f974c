using Quendrix.Engine.Nodes;
using Quendrix.Game.Ui.Flights;
using Quendrix.Game.Ui.Popups;

namespace Quendrix.Game.Ui;

/// <summary>Whether a popup that the player didn't ask for may come now. Those who bring one wait until it may.</summary>
partial class UIManager
{
    private readonly HashSet<Node> speakers = [];

    /// <summary>
    /// Set by the home page: it is ready, the tutorial is done and no match is being played. In a scene without one nothing interrupts.
    /// </summary>
    public Func<bool>? MayInterruptPage { get; set; }

    /// <summary>Somebody tells or shows the player something on the page. He isn't interrupted.</summary>
    public bool IsPlayerAddressed => speakers.Count > 0;

    /// <summary>Rewards that are still on their way to the top bar would fly across what comes next.</summary>
    public bool IsSafeToSpawnPopupOrNot =>
        MayInterruptPage is not null && !IsPlayerAddressed && !HasActivePopup && !NetworkErrorPopup.IsShowing
            && First<FloatFlying>() is not { IsFlying: true } && MayInterruptPage();

    /// <summary>Holds such popups back, while a more important one is on its way.</summary>
    public bool IsLockedSafeToDisplayExternalPopup { get; set; }

    public bool IsSafeToSpawnExternalPopup => !IsLockedSafeToDisplayExternalPopup && IsSafeToSpawnPopupOrNot;

    /// <summary>Whoever tells or shows something says when he begins, and when he is done.</summary>
    public void SetSpeaking(Node speaker, bool isOn)
    {
        if (isOn) speakers.Add(speaker);
        else speakers.Remove(speaker);
    }
}
