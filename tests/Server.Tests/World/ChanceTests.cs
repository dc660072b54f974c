namespace Quendrix.Server.Tests.World;

public sealed class ChanceTests
{
    /// <summary>Else whoever was lucky with one request would be unlucky with the next.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void What_one_request_draws_says_nothing_about_later_ones(int later)
    {
        using var server = new TestServer();
        var draws = server.Read(static work => Enumerable.Range(0, 1000).Select(_ => work.NewRandom().NextDouble() - 0.5).ToList());
        var correlation = draws.Zip(draws.Skip(later), static (one, other) => one * other).Sum() / draws.Sum(static draw => draw * draw);
        Assert.InRange(correlation, -0.1, 0.1);
    }
}
