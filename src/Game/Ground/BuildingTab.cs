using System.Globalization;
using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Ground;

namespace Quendrix.Game.Ground;

/// <summary>
/// The label of a building: its level, and while it is being raised how long that still takes. A line leads to the building.
/// </summary>
internal sealed class BuildingTab : Element
{
    private const float Reach = 44;

    private static readonly PanelLook plain = new() { Fill = Surface.Deep.WithAlpha(0xE8), Radius = 26, BorderColor = 0x33FFFFFF, BorderWidth = 2 };
    private static readonly PanelLook busy = plain with { BorderColor = Ink.Gold, BorderWidth = 3, Radius = 18 };

    private readonly Panel line = new() { Fill = Ink.White, CatchesPointer = false };
    private readonly Panel dot = new() { Place = Place.Center(12, 12), Fill = Ink.White, Radius = 6, CatchesPointer = false };
    private readonly Button button = new() { Look = plain };
    private readonly Label level = new()
    {
        Style = Lettering.Strong with { Size = 22 }, Place = Place.Fill, TextAlign = Align.Center, VerticalAlign = Align.Center,
    };
    private readonly Panel circle;
    private readonly Image crane = new() { SpriteName = "crane", Width = 46, Height = 46, Active = false };
    private readonly Label time = new() { Style = Lettering.Strong with { Color = Ink.Gold }, Active = false };
    private readonly Meter progress = new(8) { Fill = Surface.DeepEdge, Active = false };

    public BuildingTab(FacilityType facility, Action click)
    {
        button.Name = $"{facility}";
        button.Flow = new RowFlow { Spacing = 12, Padding = new Insets(8, 6, 20, 6) };
        button.Add(circle = new Panel { Height = 38, Width = 38, Radius = 19, Fill = Ink.White, Children = [level] });
        button.Add(crane);
        var name = new Label { Text = Localize($"{facility}"), Style = Lettering.Medium with { Size = 24, Color = Ink.White } };
        button.Add(new Column { Children = [name, time, progress] });
        button.Clicked.Add(click);
        foreach (var part in new Element[] { line, dot, button }) Add(part);
    }

    /// <summary>From the lower left corner, as the building.</summary>
    public Rect Label { get; private set; }

    /// <summary>Where the label stands, seen from its building.</summary>
    public bool IsSetToRight { get; private set; }

    /// <summary>The highest level has a word instead of its number.</summary>
    public void SetLV(int current, int highest)
    {
        level.Text = current >= highest ? Localize("max").ToUpper(CultureInfo.CurrentCulture) : $"{current}";
        circle.Width = current >= highest ? 68 : 38;
    }

    /// <param name="ground">Null: nothing is built here.</param>
    public void ShowConstructionTab(GroundState? ground)
    {
        circle.Active = ground is null;
        crane.Active = time.Active = progress.Active = ground is not null;
        button.Look = ground is null ? plain : busy;
        if (ground is not null) (time.Text, progress.Value) = (CountDown.Write(ground.Left), ground.Progress);
    }

    /// <summary>The label stands beside its building, where it is seen whole and hides no other, as far as that is possible.</summary>
    /// <param name="building">From the lower left corner.</param>
    /// <param name="isRight">The better side.</param>
    /// <param name="taken">Where other labels stand.</param>
    /// <param name="others">Where buildings stand that it would rather not cover.</param>
    public void PointAt(Vector2 building, bool isRight, IReadOnlyList<Rect> taken, IReadOnlyList<Vector2> others)
    {
        Rect[] sides = [LabelAt(building, isRight), LabelAt(building, !isRight)];
        var seen = Array.FindAll(sides, side => side.X >= 0 && side.XMax <= ParentElement!.ActualSize.X);
        if (seen.Length == 0) seen = sides;
        Label = seen.MinBy(side => (taken.Count(side.Overlaps), others.Count(side.Contains)));
        IsSetToRight = Label.X > building.X;

        Place = Place.BottomLeft(building.X, building.Y, 0, 0);
        line.Place = new Place(Vector2.Zero, Vector2.Zero, new Vector2(0, 0.5f), Vector2.Zero, new Vector2(Reach * MathF.Sqrt(2), 3));
        line.Rotation = IsSetToRight ? 45 : 135;
        button.Place = Place.At(IsSetToRight ? 0 : 1, 0.5f, float.NaN, float.NaN, IsSetToRight ? Reach : -Reach, Reach);
    }

    private Rect LabelAt(Vector2 building, bool isRight)
    {
        var size = button.ActualSize;
        return new Rect(isRight ? building.X + Reach : building.X - Reach - size.X, building.Y + Reach - size.Y / 2, size.X, size.Y);
    }
}
