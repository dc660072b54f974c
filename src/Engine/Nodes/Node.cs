namespace Quendrix.Engine.Nodes;

/// <summary>
/// One thing in the tree: a manager, a page, a button. A node is its own behaviour; its hooks tell it what happens to it:
/// created, shown, started, each frame while shown, hidden, destroyed.
/// </summary>
public partial class Node
{
    private readonly List<Node> children = [];
    private bool active = true;
    private bool created;
    private bool started;

    public Node() => Name = GetType().Name;

    public string Name { get; set; }

    public Node? Parent { get; private set; }

    /// <summary>The running game that this node has joined; null until it joins.</summary>
    public Stage? Stage { get; private set; }

    /// <summary>The first child is drawn lowest.</summary>
    public IReadOnlyList<Node> Children
    {
        get => children;
        init
        {
            foreach (var child in value) Add(child);
        }
    }

    /// <summary>The node's own switch. It is shown when all its parents are active too.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value) return;
            active = value;
            OnStructureChanged();
            UpdateShown();
        }
    }

    /// <summary>In the tree, active, and below active parents only.</summary>
    public bool IsShown { get; private set; }

    public bool IsDestroyed { get; private set; }

    /// <summary>Takes part in frames now.</summary>
    internal bool IsLive => IsShown && started && !IsDestroyed;

    /// <summary>The place among its siblings, which is also the order of drawing and of rows in a list.</summary>
    public int Index
    {
        get => Parent?.children.IndexOf(this) ?? 0;
        set
        {
            if (Parent is null) return;
            var place = Math.Clamp(value, 0, Parent.children.Count - 1);
            if (place == Index) return;
            Parent.children.Remove(this);
            Parent.children.Insert(place, this);
            Parent.OnStructureChanged();
        }
    }

    /// <summary>Adds a node as the last child, taking it from its old parent, and returns it.</summary>
    public T Add<T>(T child) where T : Node
    {
        ((Node)child).MoveTo(this);
        return child;
    }

    /// <summary>Draws this node above its siblings.</summary>
    public void MoveToFront() => Index = int.MaxValue;

    /// <summary>
    /// Takes the node out at once; it counts as gone from now on. Its hidden and destroyed hooks run at the end of the frame,
    /// so that the step that destroyed it can finish.
    /// </summary>
    public void Destroy()
    {
        if (IsDestroyed) return;
        var stage = Stage;
        MarkDestroyed();
        Leave();
        if (stage is null) return;
        stage.TakeDownLater(this);
    }

    public void DestroyChildren()
    {
        foreach (var child in children.ToArray()) child.Destroy();
    }

    /// <summary>Once, when the node joins the running game, whatever its parents' state.</summary>
    protected virtual void OnCreated()
    {
    }

    /// <summary>Each time the node becomes visible, inside the call that showed it.</summary>
    protected virtual void OnShown()
    {
    }

    /// <summary>Once, before the node's first frame while shown.</summary>
    protected virtual void OnStarted()
    {
    }

    /// <summary>Each time the node stops being visible. Its routines have ended already.</summary>
    protected virtual void OnHidden()
    {
    }

    protected virtual void OnDestroyed()
    {
    }

    /// <summary>Children came, went, moved or were switched.</summary>
    protected virtual void OnStructureChanged() => Parent?.OnStructureChanged();

    internal void Start()
    {
        if (started || !IsShown || IsDestroyed) return;
        started = true;
        Call(OnStarted);
    }

    internal void TakeDown()
    {
        if (IsShown) Hide();
        foreach (var child in children.ToArray()) child.TakeDown();
        StopTweens();
        if (created) Call(OnDestroyed);
        if (this is IOneOfAKind one) Stage?.Unregister(one);
        Stage = null;
    }

    internal void JoinAsRoot(Stage stage)
    {
        OnStructureChanged();
        Join(stage);
        UpdateShown();
        stage.Picture.Invalidate();
    }

    private void MoveTo(Node parent)
    {
        if (IsDestroyed) throw new InvalidOperationException($"{Name} was destroyed and can't be added to {parent.Name}.");
        for (Node? above = parent; above is not null; above = above.Parent)
            if (above == this) throw new InvalidOperationException($"{Name} can't be added below itself.");
        Leave();
        Parent = parent;
        parent.children.Add(this);
        parent.OnStructureChanged();
        if (parent.Stage is { } stage) Join(stage);
        UpdateShown();
    }

    private void Leave()
    {
        if (Parent is not { } parent) return;
        parent.children.Remove(this);
        Parent = null;
        parent.OnStructureChanged();
    }

    private void Join(Stage stage)
    {
        Stage = stage;
        if (!created)
        {
            created = true;
            if (this is IOneOfAKind one) stage.Register(one);
            Call(OnCreated);
        }
        foreach (var child in children.ToArray())
            if (child.Stage is null) child.Join(stage);
    }

    private void MarkDestroyed()
    {
        IsDestroyed = true;
        foreach (var child in children) child.MarkDestroyed();
    }

    /// <summary>A hook may switch, move or destroy nodes on the way, so each step looks at the present state.</summary>
    private void UpdateShown()
    {
        var shown = Stage is not null && active && !IsDestroyed && (Parent?.IsShown ?? Stage.IsRoot(this));
        if (shown == IsShown) return;
        if (shown) Show();
        else Hide();
        foreach (var child in children.ToArray()) child.UpdateShown();
    }

    private void Show()
    {
        IsShown = true;
        Stage!.Enlist(this);
        if (!started) Stage.StartLater(this);
        Call(OnShown);
        if (IsShown) Stage.TellShown(this);
    }

    private void Hide()
    {
        IsShown = false;
        Stage!.Retire(this);
        StopRoutines();
        Call(OnHidden);
    }

    /// <summary>A failing hook is logged and stops nobody else's.</summary>
    private void Call(Action hook)
    {
        try
        {
            hook();
        }
        catch (Exception exception)
        {
            Log.Error($"{Name}.{hook.Method.Name} failed", exception);
        }
    }
}
