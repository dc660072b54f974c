namespace Quendrix.Game.Ui.Older.Layouts;

/// <summary>Shares out a page's room by rules of its own, where others let rows and columns do it.</summary>
internal abstract class PageLayout
{
    public string Name => GetType().Name["Layout".Length..];

    /// <param name="width">Of what the page has below the top bar.</param>
    public abstract IEnumerable<LayoutGroup> UpdateLayout(float width, float height);
}
