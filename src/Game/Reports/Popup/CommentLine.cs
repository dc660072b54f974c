using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Reports.Popup;

/// <summary>A remark, on the colour of what it means.</summary>
public sealed class CommentLine : Panel
{
    public CommentLine(ReportComment comment, float size = 24)
    {
        Fill = comment.Direction switch { CommentDirection.Positive => Surface.Good, CommentDirection.Negative => Surface.Bad, _ => Surface.Foot };
        Radius = 14;
        Flow = new RowFlow { Spacing = 14, Padding = new Insets(18, 10) };
        Children =
        [
            new Image { Width = size * 1.3f, Height = size * 1.3f, SpriteName = PictureOf(comment.Direction) },
            new Label
            {
                Text = comment.Number is { } number ? Localize(comment.Key, number) : Localize(comment.Key),
                Style = Lettering.Body with { Size = size, LineHeight = 0.85f }, Wraps = true, Grow = 1, Width = 0,
            },
        ];
    }

    private static string PictureOf(CommentDirection direction) =>
        direction switch { CommentDirection.Positive => "thumb_up", CommentDirection.Negative => "thumb_down", _ => "info" };
}
