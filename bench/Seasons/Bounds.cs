namespace Quendrix.Bench.Seasons;

/// <summary>
/// What ten seasons should be like for each manager. Single seasons are luck, so wins are averages of all worlds over some
/// seasons.
/// </summary>
internal sealed class Bounds
{
    private static readonly (int First, int Last)[] times = [(1, 3), (4, 6), (7, 10)];

    private readonly List<string> missed = [];

    /// <returns>Those that don't hold, with what was measured.</returns>
    public static List<string> Check(ILookup<string, List<SeasonResult>> lives)
    {
        var (idle, sensible, careful) = (lives[TenSeasons.Idle].ToList(), lives[TenSeasons.Sensible].ToList(), lives[TenSeasons.Careful].ToList());
        var bounds = new Bounds();
        bounds.ExpectWins(TenSeasons.Idle, idle, 4, 9);
        bounds.Expect($"{TenSeasons.Idle}: wins that the last seasons lack beside the first", GetWins(idle, times[0]) - GetWins(idle, times[^1]), 1, 5);
        bounds.Expect($"{TenSeasons.Idle}: league in the end", idle.Average(static world => world[^1].Level), 1, 1);
        bounds.ExpectMoney(TenSeasons.Idle, idle, 10, 0, 60);

        bounds.ExpectWins(TenSeasons.Sensible, sensible, 14, 20);
        bounds.Expect($"{TenSeasons.Sensible}: leagues climbed in ten seasons", Climb(sensible, 10), 3, 6.5);
        bounds.ExpectMoney(TenSeasons.Sensible, sensible, 8, 0, 30);

        bounds.ExpectWins(TenSeasons.Careful, careful, 17, 23);
        bounds.Expect($"{TenSeasons.Careful}: leagues climbed in five seasons, beside the sensible one's", Climb(careful, 5) / Climb(sensible, 5), 1.5, 2.5);
        bounds.ExpectMoney(TenSeasons.Careful, careful, 10, 5, 40);

        bounds.Expect("percent of their matches that are decided in the last two overs",
            100 * sensible.Concat(careful).SelectMany(static world => world).Average(static season => (double)season.Close / season.Matches), 25, 50);
        return bounds.missed;
    }

    private void ExpectWins(string who, List<List<SeasonResult>> worlds, double least, double most)
    {
        foreach (var time in times) Expect($"{who}: wins in seasons {time.First} to {time.Last}", GetWins(worlds, time), least, most);
    }

    /// <param name="black">In so many of ten seasons nobody has debts.</param>
    /// <param name="least">Measured in wins, on average of all worlds.</param>
    private void ExpectMoney(string who, List<List<SeasonResult>> worlds, int black, double least, double most)
    {
        Expect($"{who}: seasons without debts", worlds.Min(static world => world.Count(static season => season.Money >= 0)), black, 10);
        var wealth = worlds[0].Select((_, season) => worlds.Average(world => world[season].Wealth)).ToList();
        Expect($"{who}: least money, in wins", wealth.Min(), least, most);
        Expect($"{who}: most money, in wins", wealth.Max(), least, most);
    }

    private void Expect(string what, double value, double least, double most)
    {
        if (value < least || value > most) missed.Add($"{what}: {value:0.0}, not {least} to {most}");
    }

    private static double GetWins(List<List<SeasonResult>> worlds, (int First, int Last) time) =>
        worlds.Average(world => world[(time.First - 1)..time.Last].Average(static season => season.Wins));

    private static double Climb(List<List<SeasonResult>> worlds, int seasons) => worlds.Average(world => world[seasons - 1].Level - 1);
}
