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
        Expect($"least that a builder is richer by from season {BuildingPays} on, in wins", Enumerable.Range(BuildingPays, TenSeasons.Seasons - BuildingPays + 1)
            .Min(season => GetWealth(TenSeasons.Sensible, season) - GetWealth(TenSeasons.NeverBuilds, season)), 0, 100);
    }

    private void CheckTokens()
    {
        Console.WriteLine("\nTokens run short");
        var tokens = GetSeasons(TenSeasons.Sensible).Select(static season => season.Tokens).ToList();
        Expect("fewest at a season's end", tokens.Min(), 50, 400);
        Expect("most at a season's end", tokens.Max(), 50, 400);
    }

    private void CheckVideos()
    {
        Console.WriteLine("\nAll videos of ten seasons help a little");
        Expect("leagues that they bring", GetLevel(TenSeasons.Viewer) - GetLevel(TenSeasons.Shrewd), -0.5, 0.5);
        Expect("wins", TenSeasons.Seasons * (GetWins(TenSeasons.Viewer) - GetWins(TenSeasons.Shrewd)), -20, 20);
        Expect("money that is left of them, in wins", GetWealth(TenSeasons.Viewer, TenSeasons.Seasons) - GetWealth(TenSeasons.Shrewd, TenSeasons.Seasons), -20, 20);
    }

    private void CheckShrewd()
    {
        Console.WriteLine("\nThe shrewd climb faster, but not every season");
        Expect("seasons among the first three", TenSeasons.Seasons * GetSeasons(TenSeasons.Shrewd).Average(static season => season.Place <= 3 ? 1.0 : 0), 7, 9);
        Expect("leagues above the sensible, after ten seasons", GetLevel(TenSeasons.Shrewd) - GetLevel(TenSeasons.Sensible), 1, 4);
        Expect("first season in the top league", lives[TenSeasons.Shrewd].Min(static world => 1 + world.TakeWhile(static season => !season.IsInTopLeague).Count()), 9, 11);
        Expect("levels that their buildings still lack in the end", lives[TenSeasons.Shrewd].Average(static world => world[^1].LevelsToBuild), 5, 50);
    }

    private void CheckHolidays()
    {
        Console.WriteLine("\nTwo weeks away cost little");
        var (away, home) = (GetSeasonsAway(TenSeasons.Absent), GetSeasonsAway(TenSeasons.Sensible));
        Expect("wins", home.Average(static season => season.Now.Wins) - away.Average(static season => season.Now.Wins), -2, 2);
        Expect("percent of the season's growth", 100 * (1 - away.Average(GetGrowth) / home.Average(GetGrowth)), -10, 25);
        Expect("seasons with debts", CountDebts(TenSeasons.Absent), 0, 0);

        static float GetGrowth((SeasonResult Before, SeasonResult Now) season) => season.Now.Ability - season.Before.Ability;
    }

    private void CheckMatches()
    {
        Console.WriteLine("\nEverybody has a league of his own kind");
        foreach (var (who, least, most) in new[] { (TenSeasons.Idle, 4, 9), (TenSeasons.Evenings, 13, 19), (TenSeasons.Sensible, 14, 20), (TenSeasons.Shrewd, 16, 23) })
            foreach (var time in times)
                Expect($"wins of who {who}, seasons {time.First} to {time.Last}",
                    lives[who].Average(world => world[(time.First - 1)..time.Last].Average(static season => season.Wins)), least, most);
        Expect("seasons with debts of all who build", new[] { TenSeasons.Evenings, TenSeasons.Sensible, TenSeasons.Shrewd }.Sum(CountDebts), 0, 0);
        Expect("percent of the matches that are decided in the last two overs",
            100 * GetSeasons(TenSeasons.Sensible).Concat(GetSeasons(TenSeasons.Shrewd)).Average(static season => (double)season.Close / season.Matches), 25, 50);

        var innings = Scores.PlayFirstInnings();
        Expect("runs in a first innings of equals", innings.Average(static score => score.Runs), 150, 170);
        Expect("wickets in it", innings.Average(static score => score.Wickets), 6, 7);
        Expect("percent of the sides that are all out", 100 * innings.Average(static score => score.Wickets == 10 ? 1.0 : 0), 10, 20);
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

    /// <summary>Those in which the absent one goes away, and the ones before.</summary>
    private List<(SeasonResult Before, SeasonResult Now)> GetSeasonsAway(string who) =>
        [.. lives[who].SelectMany(static world => TenSeasons.Holidays.Select(season => (world[season - 2], world[season - 1])))];
}
