using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Club.Trophies;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance;
using SkiaSharp;

namespace Quendrix.Game.Alliance.Showroom;

/// <summary>One of the four cups on its place, and how often the alliance has won it. Chosen, it turns in the light.</summary>
internal sealed class TrophyShowRoomNode : Toggle
{
    private const float SecondsToLight = 0.3f;

    private readonly AllianceTrophy place;
    private readonly TrophyNode cup;
    private readonly Spotlight light = new() { Place = Place.Fill, Opacity = 0 };
    private readonly Label count = new() { Style = Lettering.Hero with { Size = 56, Color = Ink.White }, TextAlign = Align.Center };

    public TrophyShowRoomNode(AllianceTrophy place)
    {
        this.place = place;
        Name = place.ToString();
        (Place, Radius) = (Place.Fill, 24);
        cup = new TrophyNode { Trophy = place, Place = Place.Inside(new Insets(40, 60, 40, 169)) };
        Add(light);
        Add(cup);
        Add(new Column(horizontal: Align.Center)
        {
            Place = Place.Bottom(150),
            Children =
            [
                count,
                new Label { Text = Localize($"al_cup_{(int)place}"), Style = Lettering.Body with { Color = Ink.Mint }, TextAlign = Align.Center },
            ],
        });
    }

    /// <summary>Its part of the shelf, which stands behind it.</summary>
    public Element Shelf { get; } = new()
    {
        Place = Place.Bottom(176),
        Children =
        [
            new Panel { Place = Place.Bottom(160), Fill = new SKColor(0xFF3A2416) },
            new Panel { Place = Place.Bottom(16, y: 160), Fill = new SKColor(0xFF7A5233) },
        ],
    };

    public void Set(AllianceData alliance)
    {
        var won = alliance.CountTrophies(place);
        count.Text = won < 1 ? "–" : $"{won}";
        (Interactable, cup.Grey, cup.Opacity) = (won > 0, won < 1, won < 1 ? 0.7f : 1);
        if (won < 1) IsOn = false;
    }

    protected override void ShowState()
    {
        base.ShowState();
        if (cup is null) return;
        cup.IsTurning = IsOn;
        var (from, to) = (light.Opacity, IsOn ? 1 : 0);
        light.Animate(IsOn ? SecondsToLight : 0.1f, progress => light.Opacity = float.Lerp(from, to, progress), EaseType.easeInOutSine,
            property: nameof(light));
    }

    /// <summary>Light falls on the cup alone.</summary>
    protected override void Draw(SKCanvas canvas, System.Numerics.Vector2 size)
    {
    }

    /// <summary>A cone of light from above.</summary>
    private sealed class Spotlight : Element
    {
        protected override void Draw(SKCanvas canvas, System.Numerics.Vector2 size)
        {
            using var edges = new SKPathBuilder();
            edges.MoveTo(size.X * 0.42f, 0);
            edges.LineTo(size.X * 0.58f, 0);
            edges.LineTo(size.X * 0.96f, size.Y - 175);
            edges.LineTo(size.X * 0.04f, size.Y - 175);
            using var cone = edges.Detach();
            using var shader = SKShader.CreateLinearGradient(new SKPoint(0, 0), new SKPoint(0, size.Y - 175), [0x90FFF6D0, 0x18FFF6D0], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { IsAntialias = true, Shader = shader };
            canvas.DrawPath(cone, paint);
        }
    }
}
