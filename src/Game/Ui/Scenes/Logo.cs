using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;

namespace Quendrix.Game.Ui.Scenes;

/// <summary>The game's crest above its name.</summary>
public sealed class Logo : Column
{
    private static readonly TextStyle NameStyle = new(96, FontWeight.Bold);

    public Logo() : base(spacing: 4, horizontal: Align.Center)
    {
        Place = Place.Center(float.NaN, float.NaN, y: 119);
        Children =
        [
            new Image { SpriteName = "logo", Width = 300, Height = 330 },
            new Label { Text = "Quendrix", Style = NameStyle },
        ];
    }
}
