using System.Drawing;
using Quendrix.Model.Account;
using Quendrix.Model.Club;
using Quendrix.Model.Live;

namespace Quendrix.Server.Tests.Model.Live;

public sealed class TeamColorsTests
{
    [Theory]
    [InlineData("#C62828", "#FFFFFF", "#1565C0", "#FFFFFF", "#C62828", "#1565C0")]
    [InlineData("#101840", "#FFFFFF", "#0A3020", "#FFD000", "#FFFFFF", "#FFD000")] // Two dark kits look the same from the stands.
    [InlineData("#F2B632", "#353535", "#F7E08C", "#C8342F", "#353535", "#C8342F")] // So do two yellow ones.
    [InlineData("#2E7D4F", "#F2B632", "#C62828", "#FFFFFF", "#F2B632", "#C62828")] // Nobody sees green on the grass.
    [InlineData("#101840", "#102050", "#0A3020", "#0A2828", "#0000FF", "#FF0000")]
    public void Sides_are_told_apart(string first, string second, string otherFirst, string otherSecond, string home, string away)
    {
        var colors = TeamColors.Choose(Club(first, second), Club(otherFirst, otherSecond));
        Assert.Equal((ColorTranslator.FromHtml(home).ToArgb(), ColorTranslator.FromHtml(away).ToArgb()), (colors.Home.ToArgb(), colors.Away.ToArgb()));
    }

    [Theory]
    [InlineData("#1565C0", "#1565C0")]
    [InlineData("#0A3020", "#FFD000")]
    public void Guests_change_when_they_look_like_their_hosts(string guests, string worn)
    {
        var (host, guest) = TeamColors.ChooseForGuests(Jersey("#101840", "#FFFFFF"), Jersey(guests, "#FFD000"));
        Assert.Equal((ColorTranslator.FromHtml("#101840").ToArgb(), ColorTranslator.FromHtml(worn).ToArgb()), (host.ToArgb(), guest.ToArgb()));
    }

    private static ClubJerseyData Jersey(string first, string second) => new() { TeamPrimaryColor = first, TeamSecondaryColer = second };

    private static ClubData Club(string first, string second)
    {
        var club = new ClubData();
        club.Jerseys[club.ActiveJersey] = Jersey(first, second);
        return club;
    }
}
