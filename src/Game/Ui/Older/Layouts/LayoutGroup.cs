namespace Quendrix.Game.Ui.Older.Layouts;

/// <summary>Where a part of a page stands, from the page's top left corner.</summary>
internal readonly record struct LayoutGroup(string Name, float Left, float Top, float Width, float Height)
{
    public static LayoutGroup InMiddle(string name, float width, float height, float pageWidth, float pageHeight) =>
        new(name, (pageWidth - width) / 2, (pageHeight - height) / 2, width, height);
}
