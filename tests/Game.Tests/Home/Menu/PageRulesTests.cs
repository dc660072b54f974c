using Quendrix.Game.Home.Menu;
using Quendrix.Game.Ui;

namespace Quendrix.Game.Tests.Home.Menu;

public class PageRulesTests
{
    public static TheoryData<string> Pages => [.. PageRules.All.Select(static rule => rule.Key)];

    [Theory]
    [MemberData(nameof(Pages))]
    public void A_page_is_either_built_or_coming(string page) => Assert.NotEqual(Templates.Has(page), ComingPages.Keys.Contains(page));
}
