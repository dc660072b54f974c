using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Home.TopBar;

partial class TopMenu
{
    private readonly IconButton menuButton = new("menu", size: 72) { Radius = 18 };
    private readonly Image pageIcon = new() { Width = 34, Height = 34, Active = false };
    private readonly Label titleText = new() { Style = Lettering.Page with { LineHeight = 0.75f }, SmallestSize = Lettering.Smallest };
    private readonly PaginationPanel subtitle = new();
    private readonly NoticeDot menuNews = new() { Active = false };
    private readonly NoticeDot managerNews = new() { Active = false };
    private readonly LevelRing managerButton = new() { Name = "manager" };

    private void LayOut()
    {
        Place = Place.Top(112);
        Fill = new Fill(0xEE061A15, 0xAA061A15);
        menuButton.Add(menuNews);
        managerButton.Add(managerNews);
        Add(new Panel { Place = Place.Bottom(2), Fill = Surface.Glass });
        Add(new Row(18, new Insets(32, 0))
        {
            Place = Place.Fill,
            Children =
            [
                menuButton,
                new Column { Children = [new Row(10) { Children = [pageIcon, titleText] }, subtitle] },
                new InfoPopupButton(),
                new Gap(),
                managerButton,
            ],
        });
    }
}
