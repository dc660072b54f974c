namespace Quendrix.Game.Ui.Older.Layouts;

/// <summary>The shapes of screens, and what is left of them for a page: width by height.</summary>
internal static class LayoutRatio
{
    public const float Ratio_min = 4f / 3;
    public const float RatioContent_4x3 = 1.41f;
    public const float RatioContent_16x9 = 2.01f;
    public const float RatioContent_18_5x9 = 2.436f;
    public const float RatioContent_SafeZoneIPhoneX = 2.6f;

    public static bool IsLessThenRatio16x9(float ratio) => ratio < RatioContent_16x9;

    /// <summary>From one value to another as the shape goes from one ratio to another. It goes on beyond both.</summary>
    public static float GetBetweenValue(float value1, float value2, float ratio1, float ratio2, float currentRatio) =>
        value1 + (value2 - value1) * (currentRatio - ratio1) / (ratio2 - ratio1);
}
