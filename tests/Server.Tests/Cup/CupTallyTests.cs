using Quendrix.Server.Cup;

namespace Quendrix.Server.Tests.Cup;

public class CupTallyTests
{
    /// <summary>Cups end while nobody looks, so that some are counted after those of a later day.</summary>
    [Fact]
    public void The_cups_of_a_day_add_up_and_those_of_others_dont()
    {
        var (tally, today) = (new CupTally(), new DateTime(2026, 5, 2));
        tally.Add(today, cups: 1);
        tally.Add(today, cups: 1);
        tally.Add(today, titles: 1);
        tally.Add(today.AddDays(-1), cups: 1, titles: 1);
        Assert.Equal((3, 2, 1), (tally.Cups, tally.CupsThen, tally.TitlesThen));
        tally.Add(today.AddDays(1), cups: 1);
        Assert.Equal((4, 1, 0), (tally.Cups, tally.CupsThen, tally.TitlesThen));
    }
}
