namespace Quendrix.Game.Ui.Older.Layouts;

/// <summary>A row of cards of one shape, of which only whole ones are shown.</summary>
internal static class LayoutTableCards
{
    public const float card_min_space = 4;

    private const float card_aspectRatio = 0.75f;

    public static (float CardWidth, int NumberShown) SetFixedSpace(float width, float height)
    {
        var card_width = card_aspectRatio * height;
        return (card_width, (int)(width / card_width));
    }
}
