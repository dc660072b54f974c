using Quendrix.Game.Core.Localization;
using Quendrix.Model.Nations;

namespace Quendrix.Game.Tests.Core;

public class NationNamesTests
{
    [Fact]
    public void Countries_are_called_as_in_the_managers_language()
    {
        using var game = new TestGame();
        LocalizationManager.Instance.SetLanguage("TH");
        Assert.Equal(["แอฟริกาใต้", "อังกฤษ"], [NationNames.Find("ZAF"), NationNames.Find("GBR")]);
        Assert.All(NationUtil.Nations, static nation => Assert.Contains(NationNames.NameOf(nation), static letter => letter is >= 'ก' and <= '๙'));

        LocalizationManager.Instance.SetLanguage("EN");
        Assert.Equal(["South Africa", "England"], [NationNames.Find("ZAF"), NationNames.Find("GBR")]);
    }
}
