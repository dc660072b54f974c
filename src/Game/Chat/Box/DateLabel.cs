using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Chat.Talks;
using Quendrix.Game.Core;

namespace Quendrix.Game.Chat.Box;

/// <summary>Tells which day somebody reads while he scrolls, and fades away after that.</summary>
internal sealed class DateLabel : Element
{
    private const float showDateTime = 0.3f;
    private const float fadeDateTime = 0.3f;

    private readonly DayMark mark = new() { Place = Place.Fill };
    private readonly ListView<ChatEntry> list;
    private float last;

    public DateLabel(ListView<ChatEntry> list)
    {
        this.list = list;
        Place = Place.Top(58);
        Active = false;
        Add(mark);
        list.Scrolled.Add(_ => Show());
    }

    private void Show()
    {
        var (before, now) = (last, list.Offset.Y);
        last = now;
        // New messages bring the list to its end; that is no reading.
        if (now == before || now <= 0 || now > before && now > list.Range.Y - 1 || FindTop() is not { } top) return;
        mark.Text = TimeFormat.GetChatDateTime(top.Time);
        (Active, Opacity) = (true, 1);
        Animate(fadeDateTime, progress => Opacity = 1 - progress, delay: showDateTime, end: () => Active = false, property: "fade");
    }

    private ChatEntry? FindTop()
    {
        for (var i = 0; i < list.Items.Count; i++)
            if (list.RowOf(i) is { } row && row.WorldRect.Y < list.WorldRect.YMax - 40) return list.Items[i];
        return null;
    }
}
