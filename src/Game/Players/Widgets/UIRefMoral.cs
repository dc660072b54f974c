namespace Quendrix.Game.Players.Widgets;

/// <summary>What a player's morale, from 0 to 100, is called and looks like.</summary>
public static class UIRefMoral
{
    private static readonly string[] Bands = ["very_poor", "poor", "good", "very_good", "superb"];

    /// <summary>The key of the word for it.</summary>
    public static string GetText(int morale) => Bands[Math.Clamp((morale - 1) / 20, 0, 4)];

    /// <summary>The name of the face for it.</summary>
    public static string GetSprite(int morale) => $"morale_{GetText(morale)}";
}
