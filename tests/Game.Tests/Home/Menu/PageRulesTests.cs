/*
 * Collects the page attributes in the game's assembly by reflection and requires that PageRules
 * finds a rule for each key, so no page is built without one.
 */
using System.Reflection;
using Quendrix.Game.Home.Menu;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Tests.Home.Menu;

public class PageRulesTests
{
    [Fact]
    public void The_menu_knows_every_page_that_is_built()
    {
        var built = typeof(BaseContentCanvas).Assembly.GetTypes().Select(static type => type.GetCustomAttribute<PageAttribute>()).OfType<PageAttribute>();
        Assert.All(built, static page => Assert.NotNull(PageRules.Find(page.Key)));
    }
}
