using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Nodes;
using Quendrix.Game.Club;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Club;

namespace Quendrix.Game.Cup.Play;

/// <summary>Emblems run down like the wheel of a slot machine, until the opponent's comes to rest in the middle.</summary>
internal sealed class CupMatchingSpinner : Panel, IEachFrame
{
    private const float SPIN_ITEM_OFFSET = 250;
    private const float SPIN_DISTANCE_Y = -350;
    private const float SPIN_SPEED = -1440;
    private const float SPIN_SPEED_MIN = -240;
    private const float SPIN_SPEED_DECREASE = -240;
    private const float SPINNING_STEP2_TIME_FACTOR = 5.4f;
    private const float PastMiddle = -12.5f;
    private const int Emblems = 12;

    public static readonly System.Numerics.Vector2 WindowSize = new(300, 260);

    private static readonly float[] defaultItemPos = [SPIN_ITEM_OFFSET, 0, -SPIN_ITEM_OFFSET];

    private readonly ClubEmblemData[] pool = MakePool();

    /// <summary>The visible ones, from top to bottom.</summary>
    private readonly List<EmblemImage> items;
    private float matchingTime = 3 + 2 * Random.Shared.NextSingle();
    private float spinSpeed = SPIN_SPEED;
    private float spinningTime;
    private EmblemImage? result;
    private bool isSettled;

    public CupMatchingSpinner()
    {
        Size = WindowSize;
        ClipsChildren = true;
        Radius = 24;
        Fill = Surface.Tab;
        items = [.. defaultItemPos.Select(y => Add(new EmblemImage { Place = Place.Center(200, 200, y: y), Emblem = NextEmblem() }))];
    }

    /// <summary>Null while nobody knows; it runs on until then.</summary>
    public ClubEmblemData? OpponentEmblem { get; set; }

    /// <summary>It rests on the opponent.</summary>
    public Action? Settled { get; init; }

    /// <summary>The opponent comes as soon as he is known.</summary>
    public void Hurry() => matchingTime = 0;

    public void EachFrame(float seconds)
    {
        if (isSettled) return;
        foreach (var item in items) item.Position += new System.Numerics.Vector2(0, spinSpeed * seconds);
        spinSpeed = Math.Min(spinSpeed - SPIN_SPEED_DECREASE * seconds, SPIN_SPEED_MIN);
        spinningTime += seconds;
        if (items[^1].Position.Y < SPIN_DISTANCE_Y) Wrap();
        if (result is not null && items[1] == result && result.Position.Y < PastMiddle) Settle();
    }

    private static ClubEmblemData[] MakePool()
    {
        var tailor = new Tailor(Random.Shared);
        return [.. Enumerable.Range(0, Emblems).Select(_ => tailor.Dress("").Emblem)];
    }

    private ClubEmblemData NextEmblem() => pool[Random.Shared.Next(pool.Length)];

    /// <summary>The lowest comes in at the top again, as another club.</summary>
    private void Wrap()
    {
        var item = items[^1];
        items.RemoveAt(items.Count - 1);
        item.Position = items[0].Position with { Y = items[0].Position.Y + SPIN_ITEM_OFFSET };
        items.Insert(0, item);
        var isTime = result is null && OpponentEmblem is not null && spinningTime >= matchingTime;
        item.Emblem = isTime ? OpponentEmblem : NextEmblem();
        if (isTime) result = item;
    }

    private void Settle()
    {
        isSettled = true;
        var (start, way) = (items.ConvertAll(static item => item.Position.Y), -result!.Position.Y);
        Animate(SPINNING_STEP2_TIME_FACTOR * Math.Abs(way / spinSpeed), progress =>
        {
            foreach (var (i, item) in items.Index()) item.Position = item.Position with { Y = start[i] + way * progress };
        }, EaseType.easeOutBack, end: ShowResultAlone);
    }

    private void ShowResultAlone()
    {
        foreach (var other in items.Where(item => item != result)) other.Active = false;
        Fill = Fill.None;
        Settled?.Invoke();
    }
}
