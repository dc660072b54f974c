using Quendrix.Engine;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Home;

/// <summary>The first page: the next match, the last one, and the season.</summary>
public sealed partial class HomePage : BaseContentCanvas
{
    private static HomePage? current;

    public HomePage() => Add(new Label
    {
        Place = Place.TopLeft(32, 140, float.NaN, float.NaN), Style = Lettering.Page, Text = UserManager.Instance.ClubData!.Name,
    });

    public static HomePage? Instance => current is { IsDestroyed: false } present && present.Stage == Stage.Current ? present : null;

    /// <summary>Other pages and popups that nobody asked for wait until the page has started.</summary>
    public bool IsHomeReady { get; private set; }

    /// <summary>Fetches all that the page shows anew.</summary>
    public void RefreshHomePage()
    {
    }

    protected override void OnCreated() => current = this;

    protected override void Init() => IsHomeReady = true;
}
