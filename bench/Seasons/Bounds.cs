namespace Quendrix.Bench.Seasons;

/// <summary>
/// What ten seasons should be like for managers of each kind. Single seasons are luck, so most are averages of all worlds. Each bound is
/// printed with what was measured.
/// </summary>
internal sealed class Bounds(ILookup<string, List<SeasonResult>> lives)
{
    /// <summary>From this season on buildings have paid for themselves.</summary>
    private const int BuildingPays = 4;

    private static readonly (int First, int Last)[] times = [(1, 3), (4, 6), (7, 10)];

    private int missed;

    /// <returns>How many don't hold.</returns>
    public int Check()
    {
        CheckBuilding();
        CheckTokens();
        CheckHealth();
        CheckVideos();
        CheckShrewd();
        CheckHolidays();
        CheckMatches();
        Console.WriteLine(missed == 0 ? "\nAll bounds hold." : $"\n{missed} bounds are missed.");
        return missed;
    }

    private void CheckBuilding()
    {
        Console.WriteLine("\nBuilding pays");
        Expect("leagues above who never builds, after ten seasons", GetLevel(TenSeasons.Sensible) - GetLevel(TenSeasons.NeverBuilds), 1, 5);
        var lead = Enumerable.Range(BuildingPays, TenSeasons.Seasons - BuildingPays + 1)
            .Min(season => GetWealth(TenSeasons.Sensible, season) - GetWealth(TenSeasons.NeverBuilds, season));
        Expect($"richer than who never does from season {BuildingPays} on, at least by so many wins", lead, 0, 100);
    }

    private void CheckTokens()
    {
        Console.WriteLine("\nTokens run short");
        var tokens = GetSeasons(TenSeasons.Sensible).Select(static season => season.Tokens).ToList();
        Expect("fewest at a season's end", tokens.Min(), 50, 400);
        Expect("most at a season's end", tokens.Max(), 50, 400);
        Expect("leagues that cash for all of them brings, instead of players", GetLevel(TenSeasons.Banker) - GetLevel(TenSeasons.Shrewd), -2, 0.5);
        var left = GetWealth(TenSeasons.Banker, TenSeasons.Seasons) - GetWealth(TenSeasons.Shrewd, TenSeasons.Seasons);
        Expect("money that is left of it, in wins", left, -20, 40);
    }

    private void CheckHealth()
    {
        Console.WriteLine("\nHealth packs are used");
        var left = lives[TenSeasons.Sensible].Concat(lives[TenSeasons.Evenings]).Average(static world => world[^1].HealthPacks);
        Expect("left after ten seasons", left, 20, 400);
        Expect("fewest of who plays with sense, after the first one", lives[TenSeasons.Sensible].Min(static world => world[0].HealthPacks), 5, 400);
    }

    private void CheckVideos()
    {
        Console.WriteLine("\nAll videos of ten seasons help a little");
        Expect("leagues that they bring", GetLevel(TenSeasons.Viewer) - GetLevel(TenSeasons.Shrewd), -0.5, 0.5);
        Expect("wins", TenSeasons.Seasons * (GetWins(TenSeasons.Viewer) - GetWins(TenSeasons.Shrewd)), -20, 20);
        var left = GetWealth(TenSeasons.Viewer, TenSeasons.Seasons) - GetWealth(TenSeasons.Shrewd, TenSeasons.Seasons);
        Expect("money that is left of them, in wins", left, -20, 20);
    }

    private void CheckShrewd()
    {
        Console.WriteLine("\nThe shrewd climb faster, but not every season");
        var worlds = lives[TenSeasons.Shrewd].ToList();
        Expect("seasons among the first three", worlds.Average(static world => world.Count(static season => season.Place <= 3)), 7, 9);
        Expect("leagues above the sensible, after ten seasons", GetLevel(TenSeasons.Shrewd) - GetLevel(TenSeasons.Sensible), 1, 4);
        var seasonsBelow = worlds.Min(static world => world.TakeWhile(static season => !season.IsInTopLeague).Count());
        Expect("first season in the top league", seasonsBelow + 1, 9, TenSeasons.Seasons + 1);
        Expect("levels that their buildings still lack in the end", worlds.Average(static world => world[^1].LevelsToBuild), 5, 50);
    }

    private void CheckHolidays()
    {
        Console.WriteLine("\nTwo weeks away cost little");
        // Each has lived as the other until then.
        var away = lives[TenSeasons.Absent].Select(static life => (Before: life[^2], Now: life[^1])).ToList();
        var home = lives[TenSeasons.Sensible]
            .SelectMany(static life => TenSeasons.Holidays.Select(season => (Before: life[season - 2], Now: life[season - 1]))).ToList();
        Expect("wins", home.Average(static season => season.Now.Wins) - away.Average(static season => season.Now.Wins), -2, 2);
        Expect("percent of the season's growth", 100 * (1 - away.Average(GetGrowth) / home.Average(GetGrowth)), -10, 25);
        Expect("seasons with debts", CountDebts(TenSeasons.Absent), 0, 0);

        static float GetGrowth((SeasonResult Before, SeasonResult Now) season) => season.Now.Ability - season.Before.Ability;
    }

    private void CheckMatches()
    {
        Console.WriteLine("\nEverybody has a league of his own kind");
        ExpectWins(TenSeasons.Idle, 4, 9);
        ExpectWins(TenSeasons.Evenings, 13, 19);
        ExpectWins(TenSeasons.Sensible, 14, 20);
        ExpectWins(TenSeasons.Shrewd, 16, 23);
        Expect("seasons with debts of all who build", new[] { TenSeasons.Evenings, TenSeasons.Sensible, TenSeasons.Shrewd }.Sum(CountDebts), 0, 0);
        var poorest = lives.Min(static kind => kind.Min(static world => world.Min(static season => season.Means)));
        Expect("least money of anybody with what his tokens would bring, in wins", poorest, 0, 100);
        var close = GetSeasons(TenSeasons.Sensible).Concat(GetSeasons(TenSeasons.Shrewd)).Average(static season => (double)season.Close / season.Matches);
        Expect("percent of the matches that are decided in the last two overs", 100 * close, 25, 50);

        var innings = Scores.PlayFirstInnings();
        Expect("runs in a first innings of equals", innings.Average(static score => score.Runs), 150, 170);
        Expect("wickets in it", innings.Average(static score => score.Wickets), 6, 7);
        Expect("percent of the sides that are all out", 100 * innings.Average(static score => score.Wickets == 10 ? 1.0 : 0), 10, 20);
    }

    private void ExpectWins(string who, double least, double most)
    {
        foreach (var (first, last) in times)
            Expect($"wins of who {who}, seasons {first} to {last}",
                lives[who].Average(world => world[(first - 1)..last].Average(static season => season.Wins)), least, most);
    }

    private void Expect(string what, double value, double least, double most)
    {
        var isMissed = value < least || value > most;
        if (isMissed) missed++;
        Console.WriteLine($"{(isMissed ? "MISSED" : "holds"),8}  {what}: {value:0.0} ({least} to {most})");
    }

    private IEnumerable<SeasonResult> GetSeasons(string who) => lives[who].SelectMany(static world => world);

    private double GetLevel(string who) => lives[who].Average(static world => world[^1].Level);

    private double GetWins(string who) => GetSeasons(who).Average(static season => season.Wins);

    private double GetWealth(string who, int season) => lives[who].Average(world => world[season - 1].Wealth);

    private int CountDebts(string who) => GetSeasons(who).Count(static season => season.Money < 0);
}
