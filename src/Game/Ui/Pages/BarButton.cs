using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Ui.Pages;

/// <summary>
/// A button with a place of its own in the top bar, before the counters, on every page. Found by itself; there is room for one or
/// two.
/// </summary>
public abstract class BarButton : IconButton
{
    private readonly NoticeDot news = new() { Active = false };

    protected BarButton(string icon, Action click) : base(icon, click, size: 56) => Add(news);

    /// <summary>How much waits behind it; null for nothing, zero for a plain dot.</summary>
    protected int? News
    {
        set => (news.Active, news.Count) = (value is not null, value ?? 0);
    }
}
