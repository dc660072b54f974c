using Quendrix.Model.Containers;
using Quendrix.Model.Strings;

namespace Quendrix.Server.Tests.Model;

public sealed class ContainerTests
{
    [Theory]
    [InlineData("a", 2, "a2 b1")]
    [InlineData("a", 3, "a3 b2")]
    [InlineData("a", 1, "a1 b2")]
    public void A_new_partner_leaves_nobody_with_two(string first, int second, string pairs)
    {
        foreach (var isFromFirst in new[] { true, false })
        {
            var map = new Map<string, int>(new() { ["a"] = 1, ["b"] = 2 });
            if (isFromFirst) map[first] = second;
            else if (map.Contain(second)) map[second] = first;
            else continue;
            Assert.Equal(pairs, string.Join(' ', new[] { "a", "b" }.Select(key => $"{key}{map[key]}")));
            Assert.Equal(["a", "b"], new[] { "a", "b" }.Select(key => map[map[key]]));
            Assert.Equal(second == 3, !map.Contain(1));
        }
    }

    [Fact]
    public void Who_has_a_partner_gets_no_second_one()
    {
        var map = new Map<string, int>();
        map.Add("a", 1);
        Assert.Throws<ArgumentException>(() => map.Add("b", 1));
        Assert.Throws<ArgumentException>(() => map.Add("a", 2));
        Assert.Throws<KeyNotFoundException>(() => map["b"] = 2);
        Assert.True(map.Remove(1) && !map.Remove("a") && !map.TryGetByFirst("a", out _));
    }

    [Fact]
    public void Likelier_things_are_drawn_more_often()
    {
        var (random, weights) = (new Random(1), WeightedRandomizer.From(new Dictionary<string, int> { ["often"] = 3, ["never"] = 0, ["seldom"] = 1 }));
        var drawn = Enumerable.Range(0, 4000).Select(_ => weights.TakeOne(random)).CountBy(static item => item).ToDictionary();
        Assert.InRange(drawn["often"], 2850, 3150);
        Assert.Equal(4000, drawn["often"] + drawn["seldom"]);
    }

    [Fact]
    public void Invented_names_sound_like_the_known_ones_and_come_once()
    {
        var names = new MarkovNameGenerator(["Anna, Hannah", "x", "Joanna Ann"], order: 2, minLength: 3, new Random(1));
        var given = new List<string>();
        Assert.Throws<InvalidOperationException>(() =>
        {
            for (var i = 0; i < 10_000; i++) given.Add(names.NextName());
        });
        Assert.Equal(given.Distinct(), given);
        Assert.All(given, static name => Assert.Matches("^([A-Z][a-z]*)( [A-Z][a-z]*)*$", name));
        Assert.Matches("^[AEIOU]([b-z]{1,2}[aeiou])*[b-z]{0,2}$", NameGenerator.GenerateName(7, new Random(1)));
    }
}
