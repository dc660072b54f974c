/*
 * Shows an item as a fixed number of texts, one label for each.
 */
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;

namespace Quendrix.Game.Ui.Style;

internal sealed class TextRow<T>(int count, Func<T, IReadOnlyList<string>> texts) : TableRow<T>
{
    private readonly Label[] labels =
        [.. Enumerable.Range(0, count).Select(static _ => new Label { Style = Lettering.Body, SmallestSize = Lettering.Smallest })];

    protected override IReadOnlyList<Element> Cells => labels;

    protected override void ShowItem(T item, int index)
    {
        var shown = texts(item);
        // The function has to give at least count texts, or the index throws; further ones are
        // ignored.
        for (var i = 0; i < labels.Length; i++) labels[i].Text = shown[i];
    }
}
