using Quendrix.Engine.Platform;

namespace Quendrix.Engine.Tests.Platform;

public sealed class SystemLanguageTests
{
    [Theory]
    [InlineData("th", "TH", "Thai")]
    [InlineData("en", "", "English")]
    [InlineData("nb", "NO", "Norwegian")]
    [InlineData("zh", "HK", "ChineseTraditional")]
    [InlineData("zh", "", "ChineseSimplified")]
    [InlineData("hr", "HR", "SerboCroatian")]
    [InlineData("??", "", "Unknown")]
    public void Languages_have_one_English_name(string language, string country, string name) =>
        Assert.Equal(name, SystemLanguage.NameOf(language, country));
}
