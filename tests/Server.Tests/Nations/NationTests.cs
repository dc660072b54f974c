using Quendrix.Model.Nations;

namespace Quendrix.Server.Tests.Nations;

public class NationTests
{
    [Theory]
    [InlineData("ZAF", "th-TH", "แอฟริกาใต้")]
    [InlineData("GBR", "th-TH", "อังกฤษ")]
    [InlineData("GBR", "en-GB", "England")]
    public void Countries_are_called_as_in_the_managers_language(string code, string culture, string name) =>
        Assert.Equal(name, NationUtil.FindNation(code, culture));

    [Fact]
    public void Each_has_a_Thai_name() =>
        Assert.All(NationUtil.Nations, static nation => Assert.Contains(nation.NameIn("th-TH"), static letter => letter is >= 'ก' and <= '๙'));
}
