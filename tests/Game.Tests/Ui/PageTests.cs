using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;

namespace Quendrix.Game.Tests.Ui;

public sealed class PageTests : IDisposable
{
    private readonly UiWindow window;
    private readonly Paged page = new() { Active = false, PageKey = "Home" };
    private readonly Plain plain = new() { Active = false, PageKey = "option" };

    public PageTests() => window = new UiWindow(() => new Element
    {
        Place = Place.Fill,
        Children =
        [
            page, plain,
            new Panel
            {
                Name = "top", Place = Place.Top(112), Fill = Surface.Deep, Flow = new RowFlow { Spacing = 20, Padding = new Insets(32, 0) },
                Children = [new PaginationPanel(), new InfoPopupButton()],
            },
        ],
    });

    public void Dispose() => window.Dispose();

    [Fact]
    public void Dots_open_sub_pages_and_a_page_begins_anew_each_time()
    {
        page.Active = true;
        window.Press("PageDot2");
        Assert.Equal(("remove", 2, "remove"), (page.GetCurrentSubPageKey(), page.CurrentPage, page.Told));
        Assert.True(window.Shows("Remove"));
        page.OpenPage("yes");
        Assert.True(window.Shows("Yes"));
        page.Active = false;
        page.Active = true;
        Assert.Equal(0, page.CurrentPage);
        Assert.True(window.Shows("No"));
    }

    [Fact]
    public void In_a_tall_window_a_page_keeps_its_height_below_the_bar()
    {
        plain.Active = true;
        window.Resize(1024, 1366);
        Assert.Equal((1080, window.Stage.CanvasSize.Y / 2), (plain.ActualSize.Y, plain.WorldRect.YMax));
    }

    [Fact]
    public void Help_is_offered_where_there_is_some()
    {
        page.Active = true;
        window.Press("help");
        Assert.True(window.Shows("Next match"));
        window.Press("close");
        page.Active = false;
        plain.Active = true;
        Assert.False(window.Shows<InfoPopupButton>());
        Assert.False(window.Shows("PageDot0"));
    }

    [Fact]
    public void Each_manager_is_pointed_to_help_until_he_opens_it()
    {
        UserManager.Instance.UserData = new UserData { ID = Guid.NewGuid() };
        page.Active = true;
        Assert.True(window.Shows<NoticeDot>());
        window.Press("help");
        window.Press("close");
        page.Active = false;
        page.Active = true;
        Assert.False(window.Shows<NoticeDot>());
        UserManager.Instance.UserData = new UserData { ID = Guid.NewGuid() };
        page.Active = false;
        page.Active = true;
        Assert.True(window.Shows<NoticeDot>());
    }

    [Fact]
    public void A_page_is_shown_when_its_data_is_there()
    {
        var isReady = false;
        page.UpdateData(() => isReady = page.IsShown, setActiveAfterFinishUpdate: true);
        Assert.True(isReady);
    }

    private sealed class Plain : BaseContentCanvas;

    private sealed class Paged : BaseContentCanvas
    {
        public Paged()
        {
            pageNames = ["no", "yes", "remove"];
            contentScrollSnap = new Flip();
            OnChangeSubPage.Add(key => Told = key);
        }

        public string? Told { get; private set; }
    }

    /// <summary>Changes at once and needs no room.</summary>
    private sealed class Flip : ISubPages
    {
        public int PageCount => 3;

        public Handlers<Action<int>> OnPage { get; } = [];

        public void SetPage(int page) => OnPage.Tell(null!, handler => handler(page));

        public void LerpToPage(int page) => SetPage(page);
    }
}
