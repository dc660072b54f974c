using Quendrix.Server.Chat;
using Quendrix.Server.World;

namespace Quendrix.Server.Tests.Chat;

public sealed class GossipTests
{
    /// <summary>A side that bats second stops as soon as it is ahead, so that its runs say nothing about it.</summary>
    [Theory]
    [InlineData(160, 157, 8, 120, "close", "close")]
    [InlineData(160, 140, 8, 120, "won", "lost")]
    [InlineData(160, 100, 10, 90, "triumph", "lost")]
    [InlineData(150, 153, 2, 109, "triumph", "lost")]
    [InlineData(150, 151, 7, 109, "won", "lost")]
    [InlineData(150, 151, 2, 119, "close", "close")]
    public void A_match_is_talked_about_as_it_went(int first, int second, int wickets, int balls, string byWinner, string byLoser)
    {
        var score = new Score(HomeBatsFirst: false, Home: new Innings(second, wickets, balls), Away: new Innings(first, 5, 120));
        Assert.Equal((byWinner, byLoser), (Gossip.TopicOf(score, isWon: true), Gossip.TopicOf(score, isWon: false)));
    }
}
