using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Ground.Visits;

/// <summary>An offer that slides in from the edge of the screen.</summary>
internal sealed class GeneralTag : Element
{
    private const float Seconds = 0.4f;
    private const float Delay = 0.5f;
    private const float TagWidth = 380;

    private readonly Button contents = new() { Place = Place.Fill, Look = ButtonWeight.Gold.Look with { Radius = 20 } };
    private bool isShow;

    public GeneralTag(string title, string footer, Action click)
    {
        Place = Place.BottomLeft(32, 32, TagWidth, 92);
        Add(contents).Clicked.Add(click);
        contents.Flow = new RowFlow { Spacing = 16, Padding = new Insets(20, 8) };
        contents.Add(new Image { SpriteName = "icon_construction_plan", Width = 56, Height = 56 });
        contents.Add(new Column
        {
            Children = [new Label { Text = title, Style = Lettering.Strong }, new Label { Text = footer, Style = Lettering.Note with { Color = Ink.Dark } }],
        });
        Move(0);
    }

    /// <summary>One that is there already stays as it is.</summary>
    public void ShowTag() => Slide(isShown: true);

    public void HideTag() => Slide(isShown: false);

    private void Slide(bool isShown)
    {
        if (isShow == isShown) return;
        isShow = isShown;
        Animate(Seconds, progress => Move(isShown ? progress : 1 - progress), EaseType.easeInOutSine, isShown ? Delay : 0, property: nameof(Slide));
    }

    private void Move(float shown)
    {
        contents.Active = shown > 0;
        contents.Position = new Vector2((shown - 1) * (TagWidth + 64), 0);
    }
}
