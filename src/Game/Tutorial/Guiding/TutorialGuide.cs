using System.Numerics;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Tutorial.Guiding;

/// <summary>
/// Leads the player by one thing at a time: it is lit, a hand shows what to do with it, and the assistant says why. Nothing else can be
/// pressed. By keys, Enter does what the hand shows.
/// </summary>
internal sealed class TutorialGuide : Element, IGuide, IEachFrame, IKeyHandler
{
    private const int AbovePopups = 12;
    private const int BelowPopups = 9;

    /// <summary>How far the assistant's cap is above the lower edge.</summary>
    private const float HeadHeight = 506;

    private const float RoomForNames = 1700;

    // Above the lower edge.
    private const float OverHead = HeadHeight + 44;
    private const float BesideFace = 400;
    private const float BesideFeet = 60;

    /// <summary>She likes the right side, and to have the bubble over her head.</summary>
    private static readonly (Standing Side, float Height)[] Places =
    [
        (Standing.Right, OverHead), (Standing.Right, BesideFace), (Standing.Left, OverHead), (Standing.Left, BesideFace), (Standing.Right, BesideFeet),
        (Standing.Left, BesideFeet), (Standing.Middle, OverHead),
    ];

    private readonly Element layer = new() { Name = "Guide", Place = Place.Fill };
    private readonly HighlightScreen highlights;
    private readonly Gestures gestures = new();
    private readonly TutorialCharacter character = new();
    private readonly TutorialMessage bubble = new();
    private Target[] targets = [];
    private Target[] watched = [];
    private Spotlight light = new([]);
    private (Standing To, float Size, bool IsInShadow) post = (Standing.Free, 1, false);

    /// <summary>What the player has gone to by keys in this step.</summary>
    private Element? chosen;

    public TutorialGuide()
    {
        (Place, Order, HoldsFocus) = (Place.Fill, AbovePopups, true);
        highlights = new HighlightScreen { Missed = () => Pressed?.Invoke() };
        Progress = new TutorialProgressBar(() => Skipped?.Invoke());
        foreach (var part in new Element[] { highlights, FrontLight, Progress, Batter, character, bubble, gestures })
            layer.Add(part);
        Add(Opening);
        Add(layer);
    }

    public TutorialProgressBar Progress { get; }

    /// <summary>Lies below popups, as one may open before it has ended.</summary>
    public ScreenBreakAnimation Opening { get; } = new() { Order = BelowPopups };

    public LightOnStadium FrontLight { get; } = new();

    public TutorialBatter Batter { get; } = new();

    /// <summary>The player wants no tutorial.</summary>
    public Action? Skipped { get; set; }

    /// <summary>The player has pressed something, if only to go on.</summary>
    public Action? Pressed { get; set; }

    public void Say(string words, bool isGlad = false, params Answer[] answers)
    {
        bubble.Say(words, answers);
        character.Talk(words, isGlad);
        Follow();
    }

    /// <summary>Until she says something again.</summary>
    public void HideTutorialPopup()
    {
        bubble.Active = false;
        character.Leave();
    }

    public void MoveAssistant(Standing to = Standing.Free, float size = 1, bool isInShadow = false) => post = (to, size, isInShadow);

    /// <summary>Only these can be pressed.</summary>
    public void Light(Spotlight light)
    {
        this.light = light;
        targets = [.. light.Targets.Select(static name => new Target(name))];
        (highlights.IsDark, highlights.IsBlack, highlights.Shape) = (light.IsDark, light.IsBlack, light.Shape);
        highlights.IsClosed = light.Gesture == Gesture.Arrow;
        chosen = null;
        Follow();
    }

    /// <summary>Neither she nor the progress bar hides these if there is another place.</summary>
    public void KeepClear(string[] names) => watched = [.. names.Select(static name => new Target(name))];

    /// <summary>The assistant stays, and the player can do what he wants.</summary>
    public void SetFree() => (highlights.IsDark, highlights.IsBlack, highlights.IgnoresPointer, Progress.Active) = (false, false, true, false);

    public void EachFrame(float seconds) => Follow();

    public bool KeyPressed(KeyPress press)
    {
        if (press.Key == Key.Tab) MoveFocus(press.Shift ? -1 : 1);
        else if (press.Key is not (Key.Enter or Key.Space)) return false;
        else if (chosen.OrNull() is { IsShown: true } element) Demonstration.Do([element]);
        else if (Opening.IsPlaying) Opening.Finish();
        else if (bubble.Answer is { IsShown: true } answer) answer.Click();
        else DoWhatIsShown();
        return true;
    }

    private void DoWhatIsShown()
    {
        var lit = Target.FindAll(targets);
        if (FindChoices(lit).Count > 1) MoveFocus(1);
        else if (lit.Length > 0) Demonstration.Do(lit);
        Pressed?.Invoke();
    }

    /// <summary>What is lit can hold several things to choose from.</summary>
    private static List<Element> FindChoices(Element[] lit) =>
        lit is [var one and not Button] ? [.. one.Descendants(includeHidden: false).OfType<Button>().Where(static button => button.AcceptsInput)] : [];

    /// <summary>Through what is lit, then her answers and the way out.</summary>
    private void MoveFocus(int step)
    {
        var stops = new List<Element>([.. FindChoices(Target.FindAll(targets)), .. this.All<Button>(includeHidden: false)]);
        if (stops.Count == 0) return;
        var last = chosen is null ? -1 : stops.IndexOf(chosen);
        var next = last < 0 && step < 0 ? stops.Count - 1 : last + step;
        chosen = next >= 0 && next < stops.Count ? stops[next] : null;
        Stage!.Keyboard.FocusByKeys(chosen);
    }

    /// <summary>
    /// Windows change, pages move and lists scroll. A popup that isn't part of the step, as the question whether to leave, comes first.
    /// </summary>
    private void Follow()
    {
        if (!IsShown) return;
        // A popup gives the focus back to what may mean something else by now.
        if (Stage!.Keyboard.Focused is { } focused && focused != chosen && focused.IsBelow(this)) Stage.Keyboard.Focus(null);
        Batter.IsInShadow = FrontLight.IsWarmingUp;
        character.IsInShadow = post.IsInShadow || FrontLight.IsWarmingUp;
        var lit = Target.FindShown(targets);
        var popup = UIManager.inst?.Popups.LastOrDefault(static popup => popup.IsOpen);
        layer.Active = popup is null or LoaderPopup || Array.Exists(lit, element => element.IsBelow(popup));
        HoldsFocus = layer.Active && !highlights.IgnoresPointer;
        if (!layer.Active) return;
        highlights.Light(lit);
        gestures.Show(lit.Length == targets.Length ? light.Gesture : Gesture.None, highlights.Holes);
        highlights.Way = gestures.Way;
        Progress.IsBrief = ActualSize.X < RoomForNames;
        var kept = Target.FindShown(watched).Select(static element => element.WorldRect).ToList();
        Progress.StepAside([.. highlights.IsDark ? highlights.Holes : [], .. kept]);
        if (highlights.IsDark || light.Gesture != Gesture.None) kept.AddRange([.. highlights.Holes, .. gestures.Covered]);
        if (bubble.Active) PlaceAssistant(kept, popup?.First<PopupFrame>()?.WorldRect);
    }

    /// <summary>Where she and her bubble hide least of what matters.</summary>
    private void PlaceAssistant(IReadOnlyList<Rect> holes, Rect? popup)
    {
        var best = Places.Where(place => post.To == Standing.Free ? place.Side != Standing.Middle : place.Side == post.To)
            .MinBy(place => Cost(place, holes, popup));
        character.Stand(best.Side, post.Size);
        bubble.Position = BubbleAt(best).Center;
        var size = bubble.ActualSize;
        var tip = best.Height == OverHead ? new Vector2(size.X - 170, size.Y + 36) : new Vector2(size.X + 34, size.Y * 0.6f);
        bubble.Tip = best.Side switch
        {
            Standing.Left => tip with { X = size.X - tip.X },
            Standing.Middle => tip with { X = size.X / 2 },
            _ => tip,
        };
    }

    private float Cost((Standing Side, float Height) place, IReadOnlyList<Rect> holes, Rect? popup)
    {
        var screen = ActualSize;
        var breadth = post.Size * TutorialCharacter.Breadth;
        var figure = new Rect(Along(place.Side, breadth, margin: 0), -screen.Y / 2, breadth, post.Size * HeadHeight);
        var said = BubbleAt(place);
        return 100 * holes.Sum(Hidden) + (popup is { } frame ? Hidden(frame) : 0);

        float Hidden(Rect behind) => behind.CommonArea(figure) + behind.CommonArea(said);
    }

    private Rect BubbleAt((Standing Side, float Height) place)
    {
        var size = bubble.ActualSize;
        var margin = place.Height == OverHead ? 28 : post.Size * TutorialCharacter.Breadth - 20;
        return new Rect(Along(place.Side, size.X, margin), -ActualSize.Y / 2 + post.Size * place.Height, size.X, size.Y);
    }

    /// <returns>The left edge of something as wide as this, so far from the screen's edge.</returns>
    private float Along(Standing side, float width, float margin) => side switch
    {
        Standing.Left => margin - ActualSize.X / 2,
        Standing.Middle => -width / 2,
        _ => ActualSize.X / 2 - width - margin,
    };
}
