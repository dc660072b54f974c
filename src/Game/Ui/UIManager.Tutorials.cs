namespace Quendrix.Game.Ui;

partial class UIManager
{
    /// <summary>Pages and parts of them that are explained once.</summary>
    private static readonly string[] Explained =
    [
        "Home", "Tactic", "Lineup", "TrainingMain", "PhysioCenter", "SelectDrill", "SelectPlayer", "Bonuses", "Fixture", "League", "PlayerView", "Scout",
        "Cup", "Live", "Ground", "Alliance",
    ];

    /// <summary>Forgets which pages were explained, as when another player signs in.</summary>
    public void ResetTutorial()
    {
        foreach (var part in Explained) Stage!.Services.Preferences.Delete($"was{part}TutorialPlayed");
    }
}
