using Quendrix.Game.Live;

namespace Quendrix.Game.Tests.Live;

public sealed class ShortNameTests
{
    [Theory]
    [InlineData("Galle Herons", "Khost Monsoons", "HER", "MON")]
    [InlineData("Indore Mongooses", "Khost Monsoons", "IND", "KHO")]
    [InlineData("XI", "Galle Herons", "XI", "HER")]
    public void Two_clubs_on_a_board_can_be_told_apart(string club, string rival, string name, string other) =>
        Assert.Equal((name, other), (ShortName.Of(club, rival), ShortName.Of(rival, club)));
}
