using System.Numerics;
using Quendrix.Game.Squad.Older;

namespace Quendrix.Game.Tests.Squad;

public class SquadFieldZoneTests
{
    [Theory]
    [InlineData(-1, 0, 0)]
    [InlineData(0, 1, 2)]
    [InlineData(1, 0, 4)]
    [InlineData(0, -1, 6)]
    [InlineData(-1, -0.3f, 0)]
    public void Directions_are_counted_clockwise_from_the_left(float x, float y, int partition) =>
        Assert.Equal(partition, SquadFieldZone.HitInPartition(new Vector2(x, y)));

    [Theory]
    [InlineData(0, 10, true)]
    [InlineData(0, 10.1f, false)]
    [InlineData(7, 3, true)]
    [InlineData(7, 4, false)]
    public void The_inner_part_is_longer_than_wide(float x, float y, bool isInside) =>
        Assert.Equal(isInside, SquadFieldZone.IsInInsideZone(new Vector2(x, y), dh: 16));
}
