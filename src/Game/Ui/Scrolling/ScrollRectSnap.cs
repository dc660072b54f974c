using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Ui.Scrolling;

/// <summary>
/// Pages side by side, of which one fills the view. They are turned by dots, drags, the wheel and the arrow keys, and whatever else
/// moves them, they come to rest on the nearest one.
/// </summary>
public sealed partial class ScrollRectSnap : ScrollView, ISubPages
{
    /// <summary>Pages that still glide this fast, in UI units a second, aren't caught yet.</summary>
    private const float SlowEnough = 150;

    private Vector2 sizeOfView;

    /// <summary>Where a glide began that passes other pages: those don't wake for a moment.</summary>
    private int? glidesFrom;

    public ScrollRectSnap()
    {
        Place = Place.Fill;
        ShowsBars = false;
        IsVertical = false;
    }

    /// <summary>
    /// Each is shown while a part of it can be seen, so one at rest elsewhere costs nothing and takes no key. Those that are left out
    /// of a new list are hidden and can come back.
    /// </summary>
    public IReadOnlyList<Element> Pages
    {
        get;
        set
        {
            foreach (var page in field.Except(value)) page.Active = false;
            field = value;
            foreach (var page in value)
                if (page.Parent != Content) Content.Add(page);
            LayOut();
            SetPage(CurrentPage);
        }
    } = [];

    public int PageCount => Pages.Count;

    /// <summary>The one on the screen, or on its way there.</summary>
    public int CurrentPage { get; private set; }

    /// <summary>Told each choice, also of the page that is there already.</summary>
    public Handlers<Action<int>> OnPage { get; } = [];

    /// <summary>The pages stand above each other.</summary>
    public bool IsVertical
    {
        get;
        init => (field, Horizontal, Vertical) = (value, !value, value);
    }

    /// <summary>Less than the view's for a wheel of values: the chosen one stands in the middle, with its neighbours around it.</summary>
    public float PageLength { get; init; }

    /// <summary>How much larger the page in the middle is than the others, where several can be seen.</summary>
    public float MiddleScale { get; init; } = 1;

    /// <summary>Let go in motion they glide on, past any number of pages.</summary>
    public bool isSnapEnd { get; init; }

    /// <summary>It turns whole pages, and only when the player wants it.</summary>
    protected override bool ScrollsAtEdges => false;

    private float LengthOfView => Along(ActualSize);

    private float Length => PageLength > 0 ? PageLength : LengthOfView;

    private int NearestPage => Length > 0 ? (int)MathF.Round(Along(Offset) / Length) : 0;

    /// <summary>At once.</summary>
    public void SetPage(int page)
    {
        if (PageCount == 0) return;
        Choose(page);
        Rest();
        TellPage();
    }

    public void LerpToPage(int page)
    {
        if (PageCount == 0) return;
        if (PageLength == 0) glidesFrom = NearestPage;
        Choose(page);
        GlideTo(OffsetOf(CurrentPage));
        TellPage();
    }

    public void NextScreen() => LerpToPage(CurrentPage + 1);

    public void PreviousScreen() => LerpToPage(CurrentPage - 1);

    public override void EachFrame(float seconds)
    {
        if (ActualSize != sizeOfView) LayOut();
        base.EachFrame(seconds);
        if (IsLeftBetweenPages()) LerpToPage(NearestPage);
    }

    protected override void OnShown()
    {
        base.OnShown();
        LayOut();
    }

    protected override void OnScrolled()
    {
        base.OnScrolled();
        ShowSeenPages();
    }

    private void Choose(int page) => CurrentPage = Math.Clamp(page, 0, PageCount - 1);

    private void TellPage()
    {
        var page = CurrentPage;
        OnPage.Tell(this, handler => handler(page));
    }

    private float Along(Vector2 vector) => IsVertical ? vector.Y : vector.X;

    private Vector2 OffsetOf(int page) => (IsVertical ? Vector2.UnitY : Vector2.UnitX) * page * Length;

    private void Rest()
    {
        glidesFrom = null;
        Offset = OffsetOf(CurrentPage);
        GlideTo(Offset);
    }

    private void LayOut()
    {
        sizeOfView = ActualSize;
        var (length, margin) = (Length, (LengthOfView - Length) / 2);
        for (var i = 0; i < PageCount; i++) Pages[i].Place = PlaceAt(margin + (i + 0.5f) * length, length);
        var all = PageCount * length + 2 * margin;
        if (IsVertical) Content.Height = all;
        else Content.Width = all;
        Rest();
        ShowSeenPages();
    }

    private Place PlaceAt(float middle, float length) => IsVertical
        ? new Place(Vector2.UnitY, Vector2.One, new Vector2(0.5f), new Vector2(0, -middle), new Vector2(0, length))
        : new Place(Vector2.Zero, Vector2.UnitY, new Vector2(0.5f), new Vector2(middle, 0), new Vector2(length, 0));

    private void ShowSeenPages()
    {
        var (start, length, margin) = (Along(Offset), Length, (LengthOfView - Length) / 2);
        for (var i = 0; i < PageCount; i++)
        {
            var place = margin + i * length - start;
            var isPassed = glidesFrom is { } first && i != first && i != CurrentPage;
            Pages[i].Active = !isPassed && place < LengthOfView - 0.5f && place + length > 0.5f;
            if (MiddleScale != 1) Enlarge(Pages[i], Math.Max(0, 1 - Math.Abs(place - margin) / length));
        }
    }

    /// <summary>It grows on its way to the middle and stands before its neighbours there.</summary>
    private void Enlarge(Element page, float nearness)
    {
        page.Scale = new Vector2(float.Lerp(1, MiddleScale, nearness));
        if (nearness > 0.5f) page.Index = PageCount - 1;
    }

    /// <summary>Their glide ran out, or was stopped by a press that became no drag.</summary>
    private bool IsLeftBetweenPages() =>
        PageCount > 0 && !Stage!.Pointer.IsDown && !IsOnItsWay && Velocity.Length() < SlowEnough
        && Vector2.Distance(Offset, OffsetOf(CurrentPage)) > 0.5f;
}
