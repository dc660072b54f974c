using System.Numerics;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Nodes;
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
    private static readonly (bool IsLeft, float Height)[] Places =
        [(false, OverHead), (false, BesideFace), (true, OverHead), (true, BesideFace), (false, BesideFeet), (true, BesideFeet)];

    private readonly Element layer = new() { Name = "Guide", Place = Place.Fill };
    private readonly HighlightScreen highlights = new();
    private readonly Gestures gestures = new();
    private readonly TutorialCharacter character = new();
    private readonly TutorialMessage bubble = new();
    private readonly Confetti confetti = new();
    private Target[] targets = [];
    private Target[] watched = [];
    private Spotlight light = new([]);

    public TutorialGuide()
    {
        (Place, Order, HoldsFocus) = (Place.Fill, AbovePopups, true);
        Progress = new TutorialProgressBar(() => Skipped?.Invoke());
        foreach (var part in new Element[] { highlights, FrontLight, Progress, Batter, confetti, character, bubble, gestures })
            layer.Add(part);
        Add(Opening);
        Add(layer);
        bubble.Answer.Clicked.Add(() => Answered?.Invoke());
    }

    public TutorialProgressBar Progress { get; }

    /// <summary>A popup can come before its end.</summary>
    public ScreenBreakAnimation Opening { get; } = new() { Order = BelowPopups };

    public LightOnStadium FrontLight { get; } = new();

    public TutorialBatter Batter { get; } = new();

    /// <summary>The player wants no tutorial.</summary>
    public Action? Skipped { get; set; }

    public Action? Answered { get; set; }

    public void Say(string words, string? answer = null, bool isGlad = false)
    {
        bubble.Say(words, answer);
        character.Talk(words, isGlad);
        Follow();
    }

    /// <summary>Until she says something again.</summary>
    public void HideTutorialPopup() => bubble.Active = character.Active = false;

    /// <summary>Only these can be pressed.</summary>
    public void Light(Spotlight light)
    {
        this.light = light;
        targets = [.. light.Targets.Select(static name => new Target(name))];
        (highlights.IsDark, highlights.Shape, highlights.IsClosed) = (light.IsDark, light.Shape, light.Gesture == Gesture.Arrow);
        Follow();
    }

    /// <summary>The progress bar doesn't hide these.</summary>
    public void KeepClear(string[] names) => watched = [.. names.Select(static name => new Target(name))];

    public void Celebrate() => confetti.PlayOnce();

    /// <summary>The assistant stays, and the player can do what he wants.</summary>
    public void SetFree() => highlights.Active = Progress.Active = false;

    public void EachFrame(float seconds) => Follow();

    public bool KeyPressed(KeyPress press)
    {
        if (press.Key is not (Key.Enter or Key.Space) || Stage!.Keyboard.Focused?.IsBelow(this) == true) return false;
        if (Opening.IsPlaying) Opening.Finish();
        else if (bubble.Answer.IsShown) bubble.Answer.Click();
        else if (Target.FindAll(targets) is { Length: > 0 } lit) Demonstration.Do(lit);
        return true;
    }

    /// <summary>
    /// Windows change, pages move and lists scroll. A popup that isn't part of the step, as the question whether to leave, comes first.
    /// </summary>
    private void Follow()
    {
        if (!IsShown) return;
        var lit = Target.FindShown(targets);
        var popup = UIManager.inst?.Popups.LastOrDefault(static popup => popup.IsOpen);
        layer.Active = popup is null or LoaderPopup || Array.Exists(lit, element => element.IsBelow(popup));
        HoldsFocus = layer.Active && highlights.Active;
        if (!layer.Active) return;
        highlights.Light(lit);
        gestures.Show(lit.Length == targets.Length ? light.Gesture : Gesture.None, highlights.Holes);
        highlights.Way = gestures.Way;
        Progress.IsBrief = ActualSize.X < RoomForNames;
        Progress.StepAside([.. highlights.IsDark ? highlights.Holes : [], .. Target.FindShown(watched).Select(static element => element.WorldRect)]);
        if (bubble.Active)
            PlaceAssistant(highlights.IsDark || light.Gesture != Gesture.None ? [.. highlights.Holes, .. gestures.Covered] : [], popup?.First<PopupFrame>()?.WorldRect);
    }

    /// <summary>Where she and her bubble hide least of what matters.</summary>
    private void PlaceAssistant(IReadOnlyList<Rect> holes, Rect? popup)
    {
        var chosen = Places.MinBy(place => Cost(place, holes, popup));
        character.Stand(chosen.IsLeft);
        bubble.Position = BubbleAt(chosen).Center;
        var size = bubble.ActualSize;
        var tip = chosen.Height == OverHead ? new Vector2(size.X - 170, size.Y + 36) : new Vector2(size.X + 34, size.Y * 0.6f);
        bubble.Tip = chosen.IsLeft ? tip with { X = size.X - tip.X } : tip;
    }

    private float Cost((bool IsLeft, float Height) place, IReadOnlyList<Rect> holes, Rect? popup)
    {
        var screen = ActualSize;
        var figure = new Rect(place.IsLeft ? -screen.X / 2 : screen.X / 2 - TutorialCharacter.Breadth, -screen.Y / 2, TutorialCharacter.Breadth, HeadHeight);
        var said = BubbleAt(place);
        return 100 * holes.Sum(Hidden) + (popup is { } frame ? Hidden(frame) : 0);

        float Hidden(Rect behind) => behind.CommonArea(figure) + behind.CommonArea(said);
    }

    private Rect BubbleAt((bool IsLeft, float Height) place)
    {
        var (screen, size) = (ActualSize, bubble.ActualSize);
        var x = screen.X / 2 - size.X - (place.Height == OverHead ? 28 : TutorialCharacter.Breadth - 20);
        return new Rect(place.IsLeft ? -x - size.X : x, -screen.Y / 2 + place.Height, size.X, size.Y);
    }
}
