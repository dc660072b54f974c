using System.Collections.Concurrent;
using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Routines;
using Quendrix.Engine.Scenes;

namespace Quendrix.Engine;

/// <summary>
/// One running game: its tree of nodes, its clock, its input and its picture. A window drives it, or a test without one.
/// Everything on it happens on one thread; <see cref="Post"/> brings work in from others.
/// </summary>
public sealed class Stage
{
    public const float FixedStepSeconds = 1 / 50f;

    /// <summary>Pages are made for 4:3 and wider.</summary>
    private static readonly Vector2 SmallestCanvas = new(1440, 1080);

    /// <summary>After a long stop the game goes on instead of catching up with hundreds of steps.</summary>
    private const float LongestFrame = 0.25f;

    [ThreadStatic]
    private static Stage current = null!;

    private readonly ConcurrentQueue<Action> posted = new();
    private readonly Queue<Node> toStart = new();
    private readonly List<Node> toTakeDown = [];
    private readonly List<IEachFrame> eachFrame = [];
    private readonly List<IFixedStep> fixedSteps = [];
    private readonly Dictionary<Type, Node> onesOfAKind = [];
    private float fixedStepTime;
    private DateTimeOffset pausedAt;

    public Stage(StageServices services)
    {
        Current = this;
        Services = services;
        Routines = new RoutineList(this);
        Pointer = new PointerInput(this);
        Keyboard = new KeyboardInput(this);
        Kept = new Element { Name = "Kept", Place = Place.Fill };
        Scenes = new SceneLoader(this);
        Picture = new StagePicture(this);
        Resize(1920, 1080);
        Kept.JoinAsRoot(this);
        Begun?.Invoke(this);
    }

    /// <summary>Told of each stage that begins, on its own thread.</summary>
    public static event Action<Stage>? Begun;

    /// <summary>Told of each node that comes on the screen, after the node itself.</summary>
    public event Action<Node>? NodeShown;

    /// <summary>
    /// The stage that runs on this thread. Whoever works on one from another thread, while it stands still, sets it there.
    /// </summary>
    public static Stage Current { get => current; set => current = value; }

    public StageServices Services { get; }

    public TimeProvider Time => Services.Time;

    public RoutineList Routines { get; }

    public TweenList Tweens { get; } = new();

    public PointerInput Pointer { get; }

    public KeyboardInput Keyboard { get; }

    public SceneLoader Scenes { get; }

    public StagePicture Picture { get; }

    /// <summary>Holds the nodes that outlive scenes. It is drawn above the scene.</summary>
    public Element Kept { get; }

    /// <summary>Seconds that the game has run, without its pauses.</summary>
    public double GameSeconds { get; private set; }

    public long FrameNumber { get; private set; }

    /// <summary>
    /// In UI units: 1080 high and as wide as the window's shape makes it, or higher where it would get too narrow for a page.
    /// </summary>
    public Vector2 CanvasSize { get; private set; }

    public Vector2 PixelSize { get; private set; }

    public float PixelsPerUnit { get; private set; }

    public bool IsPaused { get; private set; }

    /// <summary>How long the last pause took on the wall clock.</summary>
    public TimeSpan LastPause { get; private set; }

    /// <summary>Asks the program to end after this frame.</summary>
    public bool IsQuitting { get; private set; }

    /// <summary>Asked when the player closes the window. False keeps it open: he has something to decide before.</summary>
    public Func<bool>? MayClose { get; set; }

    /// <summary>Plays a sound by its name whenever a control is used. The game sets it.</summary>
    public Action<string>? PlaySound { get; set; }

    internal LayoutVersions LayoutVersions { get; } = new();

    /// <summary>The scene's tree first, then what outlives it; both are drawn in this order.</summary>
    internal IEnumerable<Element> Roots => Scenes.Active is { } scene ? [scene, Kept] : [Kept];

    /// <summary>All nodes of the scene and those that outlive it.</summary>
    public IEnumerable<Node> Nodes(bool includeHidden = true) =>
        Roots.SelectMany(root => root.Descendants(includeHidden).Prepend(root));

    public Node? Find(string name) => Nodes(includeHidden: false).FirstOrDefault(node => node.Name == name);

    public T? First<T>(bool includeHidden = true) where T : class => Nodes(includeHidden).OfType<T>().FirstOrDefault();

    /// <summary>The node of a kind of which there is one; null while there is none.</summary>
    public T? The<T>() where T : Node, IOneOfAKind => (onesOfAKind.GetValueOrDefault(typeof(T)) as T).OrNull();

    /// <summary>Runs work on the game's thread at the start of the next frame. Safe from any thread.</summary>
    public void Post(Action work) => posted.Enqueue(work);

    public void Resize(int pixelWidth, int pixelHeight)
    {
        PixelSize = new Vector2(Math.Max(1, pixelWidth), Math.Max(1, pixelHeight));
        PixelsPerUnit = Math.Min(PixelSize.X / SmallestCanvas.X, PixelSize.Y / SmallestCanvas.Y);
        CanvasSize = PixelSize / PixelsPerUnit;
        Kept.InvalidateLayout();
    }

    public void Pause(bool paused)
    {
        if (IsPaused == paused) return;
        IsPaused = paused;
        if (paused) pausedAt = Time.GetUtcNow();
        else LastPause = Time.GetUtcNow() - pausedAt;
        Tell<IPauseAware>(aware => aware.PauseChanged(paused));
    }

    /// <summary>The player has turned to the game's window, or to another one.</summary>
    public void FocusWindow(bool focused) => Tell<IWindowFocusAware>(aware => aware.WindowFocusChanged(focused));

    /// <summary>The game hears only now that it stood still, as after the machine slept.</summary>
    public void CatchUp(TimeSpan pause)
    {
        Pause(true);
        pausedAt -= pause;
        Pause(false);
    }

    /// <summary>The player closes the window. A minimised one couldn't show him a question.</summary>
    public void CloseWindow()
    {
        if (IsPaused || MayClose?.Invoke() != false) Quit();
    }

    public void Quit()
    {
        if (IsQuitting) return;
        IsQuitting = true;
        Tell<IQuitAware>(static aware => aware.Quitting());
    }

    /// <summary>Moves the game on by one frame. Drawing is a step of its own, and only needed when the picture changed.</summary>
    public void Frame(float seconds)
    {
        seconds = Math.Min(seconds, LongestFrame);
        FrameNumber++;
        GameSeconds += seconds;
        RunPosted();
        Scenes.EachFrame();
        StartNodes();
        RunFixedSteps(seconds);
        Pointer.EachFrame();
        Keyboard.EachFrame();
        foreach (var node in eachFrame.ToArray())
            if (((Node)node).IsLive) Guard(() => node.EachFrame(seconds), (Node)node);
        Routines.EachFrame();
        Tweens.EachFrame(seconds);
        StartNodes();
        Routines.EndOfFrame();
        Pointer.EndOfFrame();
        TakeDown();
    }

    /// <summary>Takes everything down. The stage can't go on after that.</summary>
    public void Close()
    {
        foreach (var root in Roots.ToArray()) root.Destroy();
        TakeDown();
    }

    internal bool IsRoot(Node node) => node == Kept || node == Scenes.Active;

    /// <summary>The first one stays the one until it is destroyed.</summary>
    internal void Register(IOneOfAKind node)
    {
        if (onesOfAKind.GetValueOrDefault(node.GetType()).OrNull() is null) onesOfAKind[node.GetType()] = (Node)node;
    }

    internal void Unregister(IOneOfAKind node)
    {
        if (onesOfAKind.GetValueOrDefault(node.GetType()) == node) onesOfAKind.Remove(node.GetType());
    }

    internal void TellShown(Node node) => NodeShown?.Invoke(node);

    internal void StartLater(Node node) => toStart.Enqueue(node);

    internal void TakeDownLater(Node node) => toTakeDown.Add(node);

    internal void TakeDown()
    {
        for (var i = 0; i < toTakeDown.Count; i++) toTakeDown[i].TakeDown();
        toTakeDown.Clear();
    }

    internal void Enlist(Node node)
    {
        if (node is IEachFrame frame) eachFrame.Add(frame);
        if (node is IFixedStep step) fixedSteps.Add(step);
    }

    internal void Retire(Node node)
    {
        if (node is IEachFrame frame) eachFrame.Remove(frame);
        if (node is IFixedStep step) fixedSteps.Remove(step);
        Pointer.Forget(node);
        Keyboard.Forget(node);
    }

    private void Tell<T>(Action<T> news) where T : class
    {
        foreach (var node in Nodes(includeHidden: false).ToArray())
            if (node is T aware && node.IsShown) Guard(() => news(aware), node);
    }

    internal static void Guard(Action action, Node node)
    {
        try
        {
            action();
        }
        catch (Exception exception)
        {
            Log.Error($"{node.Name} failed", exception);
        }
    }

    private void RunPosted()
    {
        for (var count = posted.Count; count > 0 && posted.TryDequeue(out var work); count--) Guard(work, Kept);
    }

    private void StartNodes()
    {
        while (toStart.TryDequeue(out var node)) node.Start();
    }

    private void RunFixedSteps(float seconds)
    {
        for (fixedStepTime += seconds; fixedStepTime >= FixedStepSeconds; fixedStepTime -= FixedStepSeconds)
            foreach (var node in fixedSteps.ToArray())
                if (((Node)node).IsLive) Guard(node.FixedStep, (Node)node);
    }
}
