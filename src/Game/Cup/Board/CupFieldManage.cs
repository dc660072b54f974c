using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Game.Club;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Cup;
using SkiaSharp;

namespace Quendrix.Game.Cup.Board;

/// <summary>A path without end. The club's emblem walks it, a stop for each win, and beyond the next reward lies fog.</summary>
internal sealed class CupFieldManage : Element
{
    public const int MostNodes = 14;

    private const float offsetX = 94;
    private const float Spacing = 178;
    private const float EmblemSize = 100;
    private const float ScrollSeconds = 0.8f;
    private const float endtime = 0.3f;

    /// <summary>How high the stops lie, again and again.</summary>
    private static readonly float[] heights = [-16, 18, -26, 10, -12, 20, -24, 4];

    private static readonly SKColor Mist = Surface.Card.WithAlpha(200);

    private readonly List<CupRewardNode> nodes = [];
    private readonly EmblemImage emblem = new() { Place = Place.Center(EmblemSize, EmblemSize), IsOwn = true };
    private readonly Badge wins = new(34)
    {
        Place = Place.BottomRight(-8, -8, float.NaN, 34), Color = Surface.Green, TextColor = Ink.White, CatchesPointer = false,
    };

    private readonly Panel fog = new() { Place = Place.Left(Spacing), Fill = new Fill(Mist.WithAlpha(0), Mist, 0), IgnoresPointer = true };
    private readonly Panel deepFog = new() { Place = Place.Left(2400), Fill = Mist, IgnoresPointer = true };

    /// <summary>Stops by number, where fractions lie between them: at the left edge, the emblem's, and where the fog begins.</summary>
    private float scroll, emblemAt, fogAt;

    public CupFieldManage()
    {
        Grow = 1;
        ClipsChildren = true;
        for (var i = 0; i < MostNodes; i++) nodes.Add(Add(new CupRewardNode()));
        Add(fog);
        Add(deepFog);
        Add(emblem).Add(wins);
    }

    public Element Emblem => emblem;

    /// <summary>The number of the stop that the emblem hides.</summary>
    public int Wins
    {
        set => wins.Text = $"{value}";
    }

    /// <summary>Stands there at once.</summary>
    public void SetFieldPos(int start, int current, int end)
    {
        (scroll, emblemAt, fogAt) = (start, current, end);
        PlaceAll();
    }

    /// <summary>What the stops from this one on say.</summary>
    public void ShowNodes(int start, int end, DailyCupReward? reward, Func<int, int> getNodeNumber)
    {
        // The one before stays in sight while the path scrolls on.
        for (var i = start - 1; i < start - 1 + MostNodes; i++)
            NodeOf(i).Show(getNodeNumber(i), i == end ? reward : null);
    }

    public void MoveEmblem(int node, Action arrived)
    {
        var start = emblemAt;
        Animate(endtime, progress =>
        {
            emblemAt = float.Lerp(start, node, progress);
            PlaceAll();
        }, EaseType.easeInOutQuad, delay: 0.5f, end: () =>
        {
            Animate(0.4f, progress => emblem.Scale = new Vector2(1 + 0.3f * MathF.Sin(progress * MathF.PI)), property: nameof(Scale));
            arrived();
        });
    }

    /// <summary>The path moves below the emblem, then the fog lifts from the next stretch.</summary>
    public void MoveToPoint(int start, int end)
    {
        var (from, fogFrom) = (scroll, fogAt);
        Animate(ScrollSeconds, progress =>
        {
            scroll = float.Lerp(from, start, progress);
            PlaceAll();
        }, EaseType.easeInOutQuad, property: nameof(scroll));
        Animate(ScrollSeconds, progress =>
        {
            fogAt = float.Lerp(fogFrom, end, progress);
            PlaceAll();
        }, EaseType.easeInOutQuad, delay: ScrollSeconds, property: nameof(fogAt));
    }

    /// <summary>Dots from stop to stop. The way that the emblem has come is green.</summary>
    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        using var paint = new SKPaint { IsAntialias = true };
        for (var at = MathF.Floor(scroll) - 1; at < scroll + size.X / Spacing; at += 0.125f)
        {
            var point = GetNodePos(at);
            paint.Color = at < emblemAt ? Surface.Green : Surface.Track;
            canvas.DrawCircle(point.X, size.Y / 2 - point.Y, 5, paint);
        }
    }

    private CupRewardNode NodeOf(int index) => nodes[(index % MostNodes + MostNodes) % MostNodes];

    /// <summary>From the middle of the left edge.</summary>
    private Vector2 GetNodePos(float node)
    {
        var (left, way) = ((int)MathF.Floor(node), node - MathF.Floor(node));
        return new Vector2(offsetX + (node - scroll) * Spacing, float.Lerp(HeightOf(left), HeightOf(left + 1), way * way * (3 - 2 * way)));

        static float HeightOf(int index) => heights[(index % heights.Length + heights.Length) % heights.Length];
    }

    private void PlaceAll()
    {
        var first = (int)MathF.Floor(scroll) - 1;
        for (var i = first; i < first + MostNodes; i++) Put(NodeOf(i), GetNodePos(i));
        Put(emblem, GetNodePos(emblemAt) + new Vector2(0, 6));
        fog.Position = new Vector2(GetNodePos(fogAt + 0.5f).X, 0);
        deepFog.Position = new Vector2(fog.Position.X + Spacing, 0);
        Redraw();
    }

    private static void Put(Element element, Vector2 position) =>
        element.Place = element.Place with { AnchorMin = new(0, 0.5f), AnchorMax = new(0, 0.5f), Position = position };
}
