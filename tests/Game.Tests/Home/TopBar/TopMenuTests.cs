using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Home.TopBar;
using Quendrix.Game.Startup;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Tests.Home.TopBar;

public sealed class TopMenuTests
{
    [Theory]
    [InlineData("EN", 1920)]
    [InlineData("EN", 1440)]
    [InlineData("TH", 1440)]
    [InlineData("TH", 2520)]
    public void Everything_fits_on_every_screen(string language, int width)
    {
        using var test = new BarGame();
        LocalizationManager.Instance.SetLanguage(language);
        test.Bar.First<InfoPopupButton>()!.Active = true;
        test.Game.Resize(width, 1080);
        Look("usual");

        test.Bar.SetTitleText(language == "TH" ? "การซื้อขายผู้เล่น" : "Champions League");
        test.Bar.SetSubTitleText("Thiruvananthapuram Mongooses");
        (test.Game.User.money, test.Game.User.goldCoin, test.Game.User.healthPacks) = (987_654_321, 1_234_567, 12_345);
        test.Bar.UpdateItemsAmount();
        Look("full");

        void Look(string state)
        {
            test.Game.Frames(80);
            test.Game.Picture($"topbar-{language}-{width}-{state}");
            var parts = test.Bar.First<Row>()!.Children.OfType<Element>().Where(static part => part.IsShown).Select(static part => part.WorldRect).ToArray();
            Assert.True(parts[^1].XMax <= width / 2, "The bar is wider than the screen.");
            foreach (var (left, right) in parts.Zip(parts.Skip(1))) Assert.True(left.XMax <= right.X, "Parts of the bar overlap.");
            Assert.DoesNotContain(test.Bar.All<TextBlock>(includeHidden: false), static text => text.IsCut);
        }
    }
}
