using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Older.Layouts;

namespace Quendrix.Game.Tests.Ui;

public class OlderLayoutTests
{
    [Theory]
    [InlineData(1920, 1080, 1384, 974)]
    [InlineData(2436, 1125, 1245, 765)]
    [InlineData(1024, 768, 1544, 1214)]
    public void A_popup_goes_from_a_tablets_size_to_a_phones(float width, float height, float popupWidth, float popupHeight)
    {
        var (foundWidth, foundHeight) = LayoutNewyearPopup.SizeOn(width / height);
        Assert.Equal((popupWidth, popupHeight), (MathF.Round(foundWidth), MathF.Round(foundHeight)));
    }

    /// <summary>By the shape of the page.</summary>
    [Theory]
    [InlineData(1.71f, 1920 - 120, 923)]
    [InlineData(2.01f, 1920 - 120, 943.2f)]
    [InlineData(2.436f, 1920 - 280, 776.2f)]
    [InlineData(2.6f, 1565.4f, 726.5f)]
    public void Drills_have_as_much_room_as_the_screens_shape_allows(float ratio, float viewWidth, float viewHeight)
    {
        var (width, height) = LayoutTraining.SizeOfDrills(1920, 1920 / ratio);
        Assert.InRange(width, viewWidth - 1, viewWidth + 1);
        Assert.InRange(height, viewHeight - 1, viewHeight + 1);
    }

    [Theory]
    [InlineData(600, 0.0)]
    [InlineData(700, 0.3273)]
    [InlineData(900, 1.0)]
    [InlineData(1034, null)]
    public void The_alliances_page_grows_until_it_has_a_tablets_form(float height, double? value) =>
        Assert.Equal(value, LayoutAllianceOverview.ValueAt(height) is { } found ? Math.Round(found, 4) : null);

    [Fact]
    public void Each_page_can_be_seen_on_each_screen()
    {
        using var game = TestGame.LoggedIn();
        UIManager.inst!.Show(new LayoutsPopup());
        game.Pass(1);
        var pages = game.Find<DropDown>();
        for (var page = 0; page < pages.Options.Count; page++)
            foreach (var screen in new[] { "4:3", "16:9", "19.5:9" })
            {
                pages.Chosen = page;
                game.Press(screen);
                game.Picture($"older-layout-{pages.Options[page].Text}-{screen.Replace(':', '-')}");
                Assert.Empty(game.CutTexts);
            }
    }
}
