/*
 * Checks the class that emblems and jerseys each derive from an item's ID.
 */
using Quendrix.Game.Club;
using Quendrix.Model.Club;

namespace Quendrix.Game.Tests.Club;

public class ShopItemClassTests
{
    /// <summary>
    /// Upper and lower case matter: FREE and Free swap their meaning between the two managers, and
    /// p7 has no class. The prefix alone doesn't decide either, as P7 is premium but the
    /// eleven-character P7890123456 is regular.
    /// </summary>
    [Theory]
    [InlineData("FREE01", ShopItemClass.FREE, ShopItemClass.CLUBFAME)]
    [InlineData("Free01", ShopItemClass.CLUBFAME, ShopItemClass.FREE)]
    [InlineData("R1", ShopItemClass.REGULAR, ShopItemClass.REGULAR)]
    [InlineData("P7", ShopItemClass.PREMIUM, ShopItemClass.PREMIUM)]
    [InlineData("P7890123456", ShopItemClass.REGULAR, ShopItemClass.REGULAR)]
    [InlineData("p7", ShopItemClass.NONE, ShopItemClass.NONE)]
    [InlineData("", ShopItemClass.NONE, ShopItemClass.NONE)]
    public void An_id_tells_the_class(string id, ShopItemClass emblem, ShopItemClass jersey)
    {
        Assert.Equal(emblem, EmblemManager.GetTagByID(id));
        Assert.Equal(jersey, JerseyManager.GetTagByID(id));
    }
}
