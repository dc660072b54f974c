namespace Quendrix.Game.Ui.Older.Layouts;

/// <summary>The parts of a drill's card, one on the other from the bottom up. They grow with it.</summary>
internal static class LayoutCard
{
    private const float height_ref = 400;
    private const float space_ref = 6;
    private const float borderSide = 8;

    private static readonly (string Name, float Height)[] parts = [("intensity", 56), ("detail", 96), ("image", 164), ("title", 52)];

    public static IEnumerable<LayoutGroup> UpdateLayout(float left, float top, float width, float height)
    {
        var ratio_height = height / height_ref;
        var bottom = top + height;
        foreach (var (name, part) in parts)
        {
            bottom -= part * ratio_height;
            yield return new(name, left + borderSide, bottom, width - 2 * borderSide, part * ratio_height);
            bottom -= space_ref * ratio_height;
        }
    }
}
