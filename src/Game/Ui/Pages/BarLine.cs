using Quendrix.Engine.Nodes;

namespace Quendrix.Game.Ui.Pages;

/// <summary>
/// Stands in a page, or in a part of one that opens over it. While that is on the screen, the top bar shows this text below the page's
/// name, if need be with a button that leads back or one that changes the text.
/// </summary>
public sealed class BarLine(string text = "") : Node
{
    public string Text
    {
        get;
        set
        {
            field = value;
            UIManager.inst?.BarLines?.ShowLine();
        }
    } = text;

    /// <summary>Stands there in place of the page's name; empty for none.</summary>
    public string Title
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            UIManager.inst?.BarLines?.ShowLine();
        }
    } = "";

    public Action? Back { get; init; }

    public Action? Edit { get; init; }

    protected override void OnShown() => UIManager.inst?.BarLines?.Take(this);

    protected override void OnHidden() => UIManager.inst?.BarLines?.Leave(this);
}
