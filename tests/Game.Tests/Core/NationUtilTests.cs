using Quendrix.Model.Nations;

namespace Quendrix.Game.Tests.Core;

public class NationUtilTests
{
    [Fact]
    public void Every_nation_has_its_own_name_and_codes_and_a_flag()
    {
        Assert.All(NationUtil.Nations, nation =>
        {
            Assert.Equal(nation.ThreeLetterCode, NationUtil.FindISOCode(nation.Name));
            Assert.Equal(nation.TwoLetterCode, NationUtil.FindISOCode(nation.Name, useTwoDigit: true));
            Assert.Equal(nation.Name, NationUtil.FindNation(nation.ThreeLetterCode));
            Assert.True(File.Exists($"{AppContext.BaseDirectory}/assets/sprites/flags/{nation.TwoLetterCode.ToLowerInvariant()}.svg"));
        });
        Assert.Equal("South Africa", NationUtil.FindNation("ZA"));
        Assert.Equal(["Unknown", "Unknown", "Unknown"], [NationUtil.FindNation("zaf"), NationUtil.FindNation(""), NationUtil.FindNation(null)]);
        Assert.Equal("", NationUtil.FindISOCode("south africa"));
    }

    [Fact]
    public void What_registration_proposes_is_a_known_country()
    {
        Assert.Equal(51, NationUtil.DefaultGuestData.Count);
        Assert.All(NationUtil.DefaultGuestData, guest =>
        {
            Assert.Contains(guest.Country, NationUtil.CountryList);
            Assert.Equal(guest.Country, NationUtil.FindNation(guest.Nation));
        });
    }

    [Theory]
    [InlineData("English", "England", "London")]
    [InlineData("Thai", "Thailand", "Bangkok")]
    [InlineData("Klingon", "India", "New Delhi")]
    public void The_system_language_proposes_a_country(string language, string country, string city)
    {
        var guest = NationUtil.GetCurrentCountry(language);

        Assert.Equal((country, city), (guest.Country, guest.City));
    }

    [Fact]
    public void Countries_are_found_by_name()
    {
        Assert.Equal("Bilbao", NationUtil.GetCountryData("Spain")?.City);
        Assert.Null(NationUtil.GetCountryData("Atlantis"));
    }

    [Theory]
    [InlineData("United Arab Emirates!", "United Arab Emirates!")]
    [InlineData("Bosnia and Herzegovina", "Bosnia and Herzegov...")]
    public void Names_of_22_letters_are_cut(string name, string shown) => Assert.Equal(shown, NationUtil.FormatName(name));
}
