using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Club;

namespace Quendrix.Game.Club.Cabinet;

/// <summary>A jersey on a brass hanger.</summary>
internal sealed class JerseyHanger : PictureButton
{
    private readonly JerseyImage image;

    /// <param name="press">Null: it is only looked at.</param>
    public JerseyHanger(Action? press, float size)
    {
        CatchesPointer = press is not null;
        if (press is not null) Clicked.Add(press);
        Children =
        [
            new Image { Place = Place.At(0.5f, 1, 130 * size, 130 * size, y: -6 * size), SpriteName = "hanger", Tint = 0xFFF2B632, CatchesPointer = false },
            image = new JerseyImage { Place = Place.At(0.5f, 1, 280 * size, 280 * size, y: -49 * size), CatchesPointer = false },
        ];
    }

    public ClubJerseyData? Jersey
    {
        set => image.Jersey = value;
    }

    protected override Element Picture => image;
}
