using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club.Items;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Club.Cabinet;

/// <summary>What the club's fame brings next, and how near that is.</summary>
internal sealed class NextGift : Panel, IShowsModel
{
    private readonly Row pictures = new(-24);
    private readonly Label fame = new() { Style = Lettering.Strong with { Color = Ink.White } };
    private readonly Label text = new() { Style = Lettering.Body with { Size = 24, Color = Ink.Mint }, SmallestSize = Lettering.Smallest };
    private readonly Meter meter = new() { Fill = Surface.Deep, BarFill = ButtonWeight.Gold.Look.Fill with { Angle = 0 } };

    public NextGift()
    {
        (Height, Fill, Radius, Shadow) = (208, Surface.Banner, 24, Surface.CardShadow);
        Flow = new RowFlow { Spacing = 28, Padding = new Insets(32, 0) };
        Children =
        [
            pictures,
            new Column(6)
            {
                Width = 0, Grow = 1,
                Children =
                [
                    new Label { Text = Localize("next_gift"), Style = Lettering.Title with { Color = Ink.White }, SmallestSize = Lettering.Smallest },
                    fame, text, meter,
                ],
            },
            new IconButton("info", static () => UIManager.inst!.ShowNotification(Localize("how_to_get_fame"))) { Hint = Localize("how_to_get_fame") },
        ];
    }

    public void ShowModel()
    {
        var (next, reached) = (GiftBox.Next.ToList(), GiftBox.Fame);
        Active = next.Count > 0;
        if (!Active) return;
        pictures.DestroyChildren();
        foreach (var item in next) pictures.Add(new Image { Width = 150, Height = 150, Sprite = Collection.Of(item).GetImage(item) });
        var needed = next[0].FameToUnlock;
        fame.Text = Localize("fame_reached", GiftBox.Format(reached), GiftBox.Format(needed));
        text.Text = Localize("only_fame_brings", string.Join(" · ", next.Select(static item => item.Name)));
        meter.Value = (float)reached / needed;
    }
}
