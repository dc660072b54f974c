using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Club.Trophies;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Club;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Club.Cabinet;

/// <summary>What a club has won, on steps: the best stands in the middle and highest.</summary>
internal sealed class Podium : Row
{
    private const int UsualSteps = 5;
    private const int HighestPile = 3;

    /// <summary>What is seen of a cap below another one.</summary>
    private const float CapHeight = 26;

    /// <summary>In the order in which they matter.</summary>
    private static readonly int[] StickerPlaces = [1, 2, 3];

    private readonly float size;

    public Podium(float size) : base(align: Align.Center, vertical: Align.End) => this.size = size;

    public void Show(ShelfContents contents)
    {
        this.DestroyChildren();
        var steps = new LinkedList<PodiumStep>();
        var won = Collect(contents).ToList();
        // There is room for a few; then empty places give way.
        var free = contents.IsOwn ? Math.Min(StickerPlaces.Length - contents.Stickers.Count, UsualSteps - won.Count) : 0;
        for (var i = 0; i < free; i++)
            won.Add((new Image { SpriteName = "free_place", Opacity = 0.35f }, Localize("place_sticker"), "", OpenAchievements));
        foreach (var (rank, (picture, name, note, press)) in won.Index())
        {
            var step = new PodiumStep(rank, picture, name, note, size)
            {
                Width = won.Count < 4 ? 230 * size : 0, Grow = won.Count < 4 ? 0 : 1, CatchesPointer = press is not null,
            };
            if (press is not null) step.Clicked.Add(press);
            if (rank % 2 == 0) steps.AddLast(step);
            else steps.AddFirst(step);
        }
        foreach (var step in steps) Add(step);
    }

    private IEnumerable<(Element Picture, string Name, string Note, Action? Press)> Collect(ShelfContents contents)
    {
        if (contents.Trophies.Where(static trophy => trophy.Kind == TrophyKind.League).MinBy(static trophy => trophy.Place) is { } league)
            yield return (Picture(TrophyManager.GetLeagueTrophySprite(league.Place)), Localize($"league_trophy_{league.Place}"), CountOf(league), null);
        foreach (var place in StickerPlaces)
        {
            if (contents.Stickers.TryGetValue(place, out var achievement)) yield return MakeSticker(achievement, contents.IsOwn);
        }
        if (contents.Trophies.FirstOrDefault(static trophy => trophy.Kind == TrophyKind.Cup) is { } cup)
            yield return (Picture(TrophyManager.CupTrophy), Localize("cup_trophy"), CountOf(cup), null);
        foreach (var cap in CollectCaps(contents)) yield return cap;
    }

    /// <summary>A club without any has a plain one.</summary>
    private IEnumerable<(Element, string, string, Action?)> CollectCaps(ShelfContents contents)
    {
        var (orange, purple) = (contents.OrangeCaps, contents.PurpleCaps);
        if (orange > 0) yield return (PileUp(CapColor.Orange, orange), Localize("orange_cap"), Times(orange), null);
        if (purple > 0) yield return (PileUp(CapColor.Purple, purple), Localize("purple_cap"), Times(purple), null);
        if (orange + purple <= 0) yield return (Picture(TrophyManager.GetCap(CapColor.Plain)), Localize("plain_cap"), "", null);
    }

    /// <summary>Some caps lie on each other; the rest only counts.</summary>
    private Element PileUp(CapColor color, int count)
    {
        var pile = new Element();
        for (var i = 0; i < Math.Min(count, HighestPile); i++)
            pile.Add(new Image
            {
                Sprite = TrophyManager.GetCap(color), Place = Place.Inside(new Insets(0, -i * CapHeight * size, 0, i * CapHeight * size)),
                CatchesPointer = false,
            });
        return pile;
    }

    private static Image Picture(Sprite? sprite) => new() { Sprite = sprite };

    private static string CountOf(Trophy trophy) =>
        trophy is { Count: 1, Level: > 0 } ? Localize("trophy_level", trophy.Level) : Times(trophy.Count);

    private static string Times(int count) => $"× {count}";

    private static (Element, string, string, Action?) MakeSticker(int achievement, bool isOwn)
    {
        var known = DataManager.Instance.Achievements.Find(known => known.ID == achievement);
        return (new StickerImage(achievement: achievement), known is null ? "" : Localize(known.Name), "", isOwn ? OpenAchievements : null);
    }

    /// <summary>Those that he has reached, if any: their stickers can stand here.</summary>
    private static void OpenAchievements() =>
        IPageMenu.Current!.OpenPage(Page.Achievements, subject: UserManager.Instance.UserData!.Achievements.Count > 0 ? AchievementStatus.Notified : null);
}
