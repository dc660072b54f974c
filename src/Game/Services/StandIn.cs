using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Panels;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Services;

/// <summary>Stands for a moment where another company's service would be seen, so that nobody wonders where it was.</summary>
internal sealed class StandIn : Curtain
{
    private const int AboveAll = 30;
    private const float ShownSeconds = 1.2f;

    private readonly Action closed;

    private StandIn(string icon, string text, Action closed)
    {
        Order = AboveAll;
        Fill = Surface.Deep;
        Flow = new ColumnFlow { Spacing = 28, Horizontal = Align.Center, Vertical = Align.Center };
        Children =
        [
            new Image { SpriteName = icon, Width = 120, Height = 120, Tint = Ink.Mint },
            new Label { Text = text, Style = Lettering.Title with { Color = Ink.White }, Wraps = true, TextAlign = Align.Center },
        ];
        this.closed = closed;
    }

    public static void Show(string icon, string text, Action closed) => Engine.Stage.Current.Kept.Add(new StandIn(icon, text, closed));

    protected override void OnShown()
    {
        base.OnShown();
        After(ShownSeconds, () =>
        {
            Destroy();
            closed();
        });
    }
}
