using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Squad.Fielding;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Game.Live.Older;

/// <summary>
/// A field on which players, ball and wickets are elements of their own. Places are those of <see cref="FieldPosRefUI"/>.
/// </summary>
internal sealed class LiveMatchFieldArea : CricketField
{
    private static readonly Vector2 Measure = new(FieldPosRefUI.width, FieldPosRefUI.height);
    private static readonly Vector2 topWicket = new(0, 66);

    private readonly LiveMatch2DBall ball = new() { Active = false };
    private readonly Panel dropLocation = new() { Fill = SKColors.Transparent, BorderColor = Ink.Gold, BorderWidth = 3, Radius = 14, Active = false };
    private readonly Panel[] wickets = [new() { Fill = Ink.Gold, Radius = 3 }, new() { Fill = Ink.Gold, Radius = 3 }];

    public LiveMatchFieldArea()
    {
        Children = [dropLocation, .. wickets, ball];
        wickets[0].Place = PlaceAt(topWicket, 26, 8);
        wickets[1].Place = PlaceAt(-topWicket, 26, 8);
    }

    public IEnumerable<LiveMatch2DPlayer> Players => Children.OfType<LiveMatch2DPlayer>();

    /// <summary>An empty field with both wickets standing.</summary>
    public void Clear()
    {
        foreach (var player in Players.ToList()) player.Destroy();
        (ball.Active, dropLocation.Active, wickets[0].Active, wickets[1].Active) = (false, false, true, true);
    }

    /// <summary>Whoever is on the field already comes anew.</summary>
    public void AddPlayer(Guid id, int number, SKColor color, Vector2 position)
    {
        RemovePlayer(id);
        var player = new LiveMatch2DPlayer(id, number, color) { Place = PlaceAt(position, LiveMatch2DPlayer.Measure) };
        Add(player).Index = Children.Count - 2;
    }

    public void RemovePlayer(Guid id) => Find(id)?.Destroy();

    /// <summary>Nothing happens when he isn't on the field.</summary>
    public void SetPlayerPos(Guid id, Vector2 position)
    {
        if (Find(id) is { } player) player.Place = PlaceAt(position, LiveMatch2DPlayer.Measure);
    }

    public void SetBallPos(Vector2 position, float height)
    {
        (ball.Active, ball.Place, ball.BallHeight) = (true, PlaceAt(position, LiveMatch2DBall.Measure), height);
    }

    public void HideBall() => (ball.Active, dropLocation.Active) = (false, false);

    public void ShowDropLocation(Vector2 position) => (dropLocation.Active, dropLocation.Place) = (true, PlaceAt(position, 28));

    /// <param name="isTop">That at the keeper's end.</param>
    public void SetWicket(bool isTop, bool stands) => wickets[isTop ? 0 : 1].Active = stands;

    /// <param name="divide">0: players stay as large as they are on the screen; 1: they grow with the field.</param>
    public void ZoomField(float scale, float divide)
    {
        var zoom = Math.Max(1, scale);
        Scale = new Vector2(zoom);
        foreach (var player in Players) player.Scale = new Vector2(1 / zoom + (1 - 1 / zoom) * divide);
    }

    private static Place PlaceAt(Vector2 position, float width, float height = float.NaN)
    {
        var anchor = new Vector2(0.5f) + position / Measure;
        return Place.At(anchor.X, anchor.Y, width, float.IsNaN(height) ? width : height) with { Pivot = new Vector2(0.5f) };
    }

    private LiveMatch2DPlayer? Find(Guid id) => Players.FirstOrDefault(player => player.PlayerId == id);
}
