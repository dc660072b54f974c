using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Club;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Club.Editors;

/// <summary>A part to choose, with what it adds to the price.</summary>
internal sealed class PartTile : Button
{
    public const float Side = 186;

    private static readonly PanelLook Plain = new() { Fill = Surface.Head, Radius = 18, BorderColor = Surface.Line, BorderWidth = 2 };
    private static readonly PanelLook Chosen = new() { Fill = Surface.Selected, Radius = 18, BorderColor = Surface.Green, BorderWidth = 5 };

    private readonly Image picture = new() { Place = Place.Center(140, 140, y: 4) };
    private readonly Amount price;
    private readonly Label free = new()
    {
        Text = Localize("tag_free"), Style = Lettering.Small with { Color = Ink.Green }, Place = Place.BottomRight(12, 4, float.NaN, float.NaN),
    };

    public PartTile(CustomPart part, Action choose)
    {
        Part = part;
        Name = part.ID;
        Clicked.Add(choose);
        Add(picture);
        Add(free);
        Add(price = new Amount(IconType.Token, part.TokenPrice) { Style = Lettering.Small, Place = Place.BottomRight(10, 4, float.NaN, float.NaN) });
    }

    public CustomPart Part { get; }

    public Sprite Picture
    {
        set => picture.Sprite = value;
    }

    public void Show(bool isChosen, bool isFree)
    {
        Look = isChosen ? Chosen : Plain;
        price.Active = !isFree && Part.TokenPrice > 0;
        free.Active = !price.Active;
    }
}
