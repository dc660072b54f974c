using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Game.Tutorial.Guiding;

/// <summary>
/// The assistant looks in on a page of the running game, beside what she speaks of. All of the page can be used meanwhile: whoever presses
/// anything but her answer has heard enough.
/// </summary>
internal sealed class PageGuide : Element, IGuide, IEachFrame, IKeyHandler
{
    private const int AbovePopups = 12;
    private const float FaceSize = 150;
    private const float Gap = 34;

    private readonly HighlightScreen highlights = new() { CatchesPointer = false, Depth = 0.6f };
    private readonly TutorialCharacter character = new();
    private readonly TutorialMessage bubble = new();
    private readonly Panel face;
    private readonly Gestures gestures = new();
    private Target[] targets = [];
    private Spotlight light = new([]);
    private bool isRevealed;

    public PageGuide()
    {
        (Place, Order) = (Place.Fill, AbovePopups);
        face = new Panel
        {
            Place = Place.Center(FaceSize, FaceSize), Radius = FaceSize / 2, Fill = Surface.Progress, BorderColor = SKColors.White, BorderWidth = 6,
            ClipsChildren = true,
            Children = [character], Active = false,
        };
        Children = [highlights, bubble, face, gestures];
        character.ShowPortrait(scale: 0.6f);
    }

    /// <summary>The player goes on by himself.</summary>
    public Action? Left { get; init; }

    /// <summary>What the player is to do something with, where that is her answer.</summary>
    private Element[] Awaited => light.Gesture == Gesture.Do && bubble.Answer is null ? Target.FindAll(targets) : [];

    public void Say(string words, bool isGlad = false, params Answer[] answers)
    {
        face.Active = HoldsFocus = true;
        bubble.Say(words, answers);
        character.Talk(words, isGlad);
        Follow();
    }

    public void Light(Spotlight light)
    {
        (this.light, isRevealed) = (light, false);
        targets = [.. light.Targets.Select(static name => new Target(name))];
        (highlights.IsDark, highlights.Shape) = (light.IsDark, light.Shape);
    }

    public void EachFrame(float seconds)
    {
        Follow();
        // Before her first word nobody can have heard enough.
        if (HoldsFocus && Stage!.Pointer is { WentDown: true } pointer && pointer.Target?.IsBelow(this) != true
            && !IsAwaited(pointer.WorldPosition)) Left?.Invoke();
    }

    public bool KeyPressed(KeyPress press)
    {
        if (press.Key is Key.Enter or Key.Space && bubble.Answer is { } answer)
        {
            answer.Click();
            return true;
        }
        if (press.Key is Key.Enter or Key.Space && Awaited is { Length: > 0 } awaited)
        {
            Demonstration.Do(awaited);
            return true;
        }
        Left?.Invoke();
        return press.Key == Key.Escape;
    }

    private bool IsAwaited(Vector2 point) => Awaited.Any(element => element.WorldRect.Contains(point));

    private void Follow()
    {
        var lit = Target.FindShown(targets);
        if (!isRevealed && lit.Length > 0) Reveal(lit);
        highlights.Light(lit);
        gestures.Show(light.Gesture == Gesture.Do && Awaited.Length == 0 ? Gesture.None : light.Gesture, highlights.Holes);
        highlights.Way = gestures.Way;
        Settle([.. highlights.Holes, .. gestures.Covered], gestures.Widen(highlights.Holes.FirstOrDefault()));
    }

    /// <summary>Whoever has scrolled on sees what she means all the same. After that he scrolls where he likes.</summary>
    private void Reveal(Element[] lit)
    {
        isRevealed = true;
        foreach (var element in lit)
            if (element.Nearest<ScrollView>() is { } list and not ISubPages) list.Show(element);
    }

    /// <summary>As near to what she speaks of as she can get without hiding it, or anything else that matters.</summary>
    private void Settle(IReadOnlyList<Rect> seen, Rect subject)
    {
        var size = new Vector2(FaceSize + Gap + TutorialMessage.Breadth, Math.Max(FaceSize, bubble.ActualSize.Y));
        var room = new Rect(-ActualSize.X / 2 + Gap, -ActualSize.Y / 2 + Gap, ActualSize.X - 2 * Gap, ActualSize.Y - BaseContentCanvas.Room.Top - Gap);
        var beside = (subject.Size + size) / 2 + new Vector2(Gap);
        var box = new[] { new Vector2(0, -beside.Y), new Vector2(0, beside.Y), new Vector2(beside.X, 0), new Vector2(-beside.X, 0) }
            .Select(way => Vector2.Clamp(subject.Center + way - size / 2, room.Position, room.Position + room.Size - size))
            .Select(corner => new Rect(corner.X, corner.Y, size.X, size.Y))
            .MinBy(place => seen.Sum(part => part.CommonArea(place)));
        face.Position = box.Position + new Vector2(FaceSize / 2);
        bubble.Position = new Vector2(box.XMax - TutorialMessage.Breadth / 2, box.Y + bubble.ActualSize.Y / 2);
        bubble.Tip = new Vector2(4 - Gap, bubble.ActualSize.Y - FaceSize / 2);
    }
}
