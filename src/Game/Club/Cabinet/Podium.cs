using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Club.Trophies;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Club;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Club.Cabinet;

/// <summary>What a club has won, on steps: its stickers where the manager has put them, trophies and caps around them.</summary>
internal sealed class Podium : Row
{
    private const int HighestPile = 3;

    /// <summary>What is seen of a cap below another one.</summary>
    private const float CapHeight = 26;

    /// <summary>From the left. The one in the middle is the highest.</summary>
    private static readonly (int Place, int Rank)[] StickerPlaces = [(3, 1), (1, 0), (2, 1)];

    private readonly float size;

    public Podium(float size) : base(align: Align.Center, vertical: Align.End) => this.size = size;

    public void Show(ShelfContents contents)
    {
        this.DestroyChildren();
        var steps = new LinkedList<PodiumStep>(MakeStickerSteps(contents));
        var lowest = steps.Count > 0 ? 2 : 0;
        foreach (var (i, (picture, name, note)) in Collect(contents).Index())
        {
            var step = new PodiumStep(lowest + (i + 1) / 2, picture, name, note, size) { CatchesPointer = false };
            if (i % 2 == 0) steps.AddLast(step);
            else steps.AddFirst(step);
        }
        foreach (var step in steps)
        {
            (step.Width, step.Grow) = steps.Count < 4 ? (230 * size, 0) : (0, 1);
            Add(step);
        }
    }

    /// <summary>Another club without any has no steps for them either.</summary>
    private IEnumerable<PodiumStep> MakeStickerSteps(ShelfContents contents) => !contents.IsOwn && contents.Stickers.Count == 0 ? []
        : StickerPlaces.Select(place => contents.Stickers.TryGetValue(place.Place, out var achievement)
            ? MakeStickerStep(place.Rank, new StickerImage(achievement: achievement), NameOf(achievement), contents.IsOwn)
            : contents.IsOwn ? MakeStickerStep(place.Rank, new Image { SpriteName = "free_place", Opacity = 0.35f }, Localize("place_sticker"), isOwn: true)
            : MakeStickerStep(place.Rank, new Element(), "", isOwn: false));

    private PodiumStep MakeStickerStep(int rank, Element picture, string name, bool isOwn)
    {
        var step = new PodiumStep(rank, picture, name, "", size) { CatchesPointer = isOwn };
        if (isOwn) step.Clicked.Add(OpenAchievements);
        return step;
    }

    private IEnumerable<(Element Picture, string Name, string Note)> Collect(ShelfContents contents)
    {
        if (contents.Trophies.Where(static trophy => trophy.Kind == TrophyKind.League).MinBy(static trophy => trophy.Place) is { } league)
            yield return (Picture(TrophyManager.GetLeagueTrophySprite(league.Place)), Localize($"league_trophy_{league.Place}"), CountOf(league));
        if (contents.Trophies.FirstOrDefault(static trophy => trophy.Kind == TrophyKind.Cup) is { } cup)
            yield return (Picture(TrophyManager.CupTrophy), Localize("cup_trophy"), CountOf(cup));
        foreach (var cap in CollectCaps(contents)) yield return cap;
    }

    /// <summary>A club without any has a plain one.</summary>
    private IEnumerable<(Element, string, string)> CollectCaps(ShelfContents contents)
    {
        var (orange, purple) = (contents.OrangeCaps, contents.PurpleCaps);
        if (orange > 0) yield return (PileUp(CapColor.Orange, orange), Localize("orange_cap"), Times(orange));
        if (purple > 0) yield return (PileUp(CapColor.Purple, purple), Localize("purple_cap"), Times(purple));
        if (orange + purple <= 0) yield return (Picture(TrophyManager.GetCap(CapColor.Plain)), Localize("plain_cap"), "");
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

    private static string NameOf(int achievement) =>
        DataManager.Instance.Achievements.Find(known => known.ID == achievement) is { } known ? Localize(known.Name) : "";

    /// <summary>Those that he has reached, if any: their stickers can stand here.</summary>
    private static void OpenAchievements() =>
        IPageMenu.Current!.OpenPage(Page.Achievements, subject: UserManager.Instance.UserData!.Achievements.Count > 0 ? AchievementStatus.Notified : null);
}
