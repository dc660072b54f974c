namespace Quendrix.Game.Ui.Pages;

/// <summary>Shows the texts and buttons that pages have for the top bar.</summary>
public interface IBarLines
{
    void Take(BarLine line);

    void Leave(BarLine line);

    /// <summary>A line has changed.</summary>
    void ShowLine();
}
