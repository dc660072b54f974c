using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Squad.LineUp;
using Quendrix.Game.Training;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Game.Videos;
using Quendrix.Model.Squad;
using Quendrix.Model.Wire;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Squad;

/// <summary>Pops out of the preparation bar and lists what the squad lacks, each with what helps.</summary>
public sealed class PreparationPopup : BasePopup, IEachFrame
{
    /// <summary>Whatever is more urgent than morale stands before it.</summary>
    private const int MostItems = 3;
    private const float CardWidth = 1000;
    private const float Margin = 32;
    private const float TipSize = 26;

    /// <summary>As far as the button is from the edge of its own card.</summary>
    private const float RightOfButton = 56;

    private readonly Column items = new(16);
    private readonly Panel tip = new() { Fill = Surface.Card, Rotation = 45 };
    private readonly Card card;
    private readonly Element button;

    /// <summary>A second Enter would answer the question that the first has brought up.</summary>
    private readonly AnswerOnce once = new();

    /// <summary>The packs about which the manager is asked whether to use them.</summary>
    private IconType? asked;

    /// <param name="button">Where it pops out.</param>
    public PreparationPopup(Element button)
    {
        this.button = button;
        DarkensPage = false;
        card = Content.Add(new Card { Padding = new Insets(28, 24), Shadow = Surface.PopupShadow, Body = [items] });
        Content.Add(tip);
    }

    private static TrainingManager Training => TrainingManager.Instance;

    private static NetworkController Server => NetworkController.Instance;

    public override void Activate()
    {
        base.Activate();
        ShowNeeds();
        StandAtButton();
    }

    public void EachFrame(float seconds) => StandAtButton();

    private static string WordFor(float level) => MathF.Round(level) switch
    {
        <= 10 => "very_poor",
        <= 40 => "poor",
        <= 60 => "normal",
        <= 90 => "good",
        _ => "excellent",
    };

    /// <summary>Shows what the squad lacks now, and for one kind of packs the question whether to use them.</summary>
    private void ShowNeeds(IconType? packs = null)
    {
        asked = packs;
        var needs = TrainingManager.CalculatePreparationLevel(UserManager.Instance.SquadData);
        card.Title = Localize(MathF.Round(needs.Level) == 100 ? "prepare_full" : "prepare_better");
        card.Note = Localize(WordFor(needs.Level));
        items.DestroyChildren();
        foreach (var item in MakeItems(needs).Take(MostItems)) items.Add(item);
        if (items.Children.Count == 0) items.Add(new PreparationItem("good", Localize("prepare_nothing")));
    }

    private IEnumerable<PreparationItem> MakeItems(Preparation needs)
    {
        if (needs.RestPacks.Count > 0)
            yield return MakePackItem("prepare_rest", "fully_rest", IconType.Rest, needs.RestPacks, Training.FullyRestLineupAndSub,
                MakeVideoButton("minor_rest", Server.WatchPreparationConditionAds, AnalyticEventID.Ads_Preparation_Bar_Condition));
        if (needs.HealthPacks.Count > 0)
            yield return MakePackItem("prepare_health", "fully_recover", IconType.Health, needs.HealthPacks, Training.FullyHealPlayersInLineupAndSub);
        if (needs.BowlersNotSet || needs.BattersNotSet)
            yield return new PreparationItem(Page.Squad, Localize("prepare_squad"),
                new TextButton(Localize("orders"), () => OpenSquadPage(needs.BowlersNotSet ? LineUpTab.Overs : LineUpTab.Batters)));
        if (needs.MoralePacks.Count > 0)
            yield return MakePackItem("prepare_morale", "fully_boost", IconType.Morale, needs.MoralePacks, Training.FullyRecoverMoraleForLineUpAndSub,
                MakeVideoButton("minor_boost", Server.WatchPreparationMoraleAds, AnalyticEventID.Ads_Preparation_Bar_Morale));
    }

    /// <param name="use">Uses the packs, and runs what it is given when that is done.</param>
    private PreparationItem MakePackItem(string lack, string action, IconType type, IReadOnlyDictionary<Guid, int> packs, Action<Action> use,
        params IEnumerable<TextButton> otherHelp)
    {
        var needed = type == IconType.Rest ? TrainingManager.GetPriceOfRest(packs) : packs.Values.Sum();
        if (type != asked)
        {
            var help = new TextButton(Localize(action), () => once.Do(() => AskIfEnough(type, needed))) { Cost = new Amount(type, needed) };
            return new PreparationItem(type.SpriteName(), Localize(lack, packs.Count), [.. otherHelp, help]);
        }
        return new PreparationItem(type.SpriteName(), Localize($"{lack}_confirm", needed, Purse.Count(type)),
            new TextButton(Localize("cancel"), () => ShowNeeds()) { Weight = ButtonWeight.Outlined },
            new TextButton(Localize("confirm"), () => once.Do(() => use(() => ShowNeeds()))) { Sound = "fade" });
    }

    private VideoButton MakeVideoButton(string action, Func<ServerCall<ServerReply>> ask, AnalyticEventID report)
    {
        return new VideoButton(Localize(action), PreparationVideos.Placement, Watch) { Active = PreparationVideos.AreLeft };

        void Watch()
        {
            Dismiss();
            PreparationVideos.Watch(ask, report);
        }
    }

    private void AskIfEnough(IconType type, int needed)
    {
        if (Purse.Check(type, needed)) ShowNeeds(type);
    }

    private void OpenSquadPage(LineUpTab tab)
    {
        Dismiss();
        IPageMenu.Current!.OpenPage(Page.Squad, subject: tab);
    }

    /// <summary>Above the button or below it, where there is more room.</summary>
    private void StandAtButton()
    {
        var (at, screen) = (button.WorldRect, WorldRect);
        var isAbove = at.Center.Y < screen.Center.Y;
        var (middle, edge) = (at.Center.X - screen.X, isAbove ? at.YMax - screen.Y + TipSize : at.Y - screen.Y - TipSize);
        var width = Math.Min(CardWidth, screen.Width - 2 * Margin);
        var left = Math.Clamp(middle + RightOfButton - width, Margin, screen.Width - Margin - width);
        card.Place = Place.BottomLeft(left, edge, width, float.NaN) with { Pivot = new Vector2(0, isAbove ? 0 : 1) };
        tip.Place = Place.BottomLeft(middle, edge, TipSize, TipSize) with { Pivot = new Vector2(0.5f) };
        // It grows out of the button.
        Content.Pivot = new Vector2(middle, edge) / screen.Size;
    }
}
