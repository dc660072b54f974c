using Quendrix.Model.Account;
using Quendrix.Model.Club;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Live;
using Quendrix.Model.Players;
using Quendrix.Model.Reports;
using Quendrix.Model.Squad;
using static Quendrix.Model.Live.MatchRecordEvent;

namespace Quendrix.Server.Tests.Model.Live;

/// <summary>
/// Records a match from a script: one text for an over, and in it a word for each ball. ".": missed; "0" to "3": fielded; "4"; "6"; "b":
/// bowled; "c": caught; "l": leg before; "s": stumped; "r1": run out after one run. "wd+4" is a wide and then a four, "nb+" a no-ball.
/// </summary>
internal sealed class ScriptedMatch
{
    private readonly List<MatchRecordEvent> events = [];
    private readonly HashSet<Guid> used = [];
    private MatchTimeLine now = new(1, 0, 0);
    private TeamData batting, bowling;
    private Guid striker, other, bowler;

    /// <param name="homeClub">Bats first.</param>
    public ScriptedMatch(string[] first, string[] second, ClubData? homeClub = null)
    {
        Home = MakeTeam(homeClub ?? MakeClub("Home"));
        (batting, bowling) = (Home, Away);
        Add(Event.TEAM_BATS_FIRST, Home.Club.ID);
        Play(first);
        (batting, bowling, now) = (Away, Home, new(2, 0, 0));
        Play(second);
        var isHomeWon = GetRuns(1) > GetRuns(2);
        events.Insert(1, new(new(1, 0, 0), Event.TEAM_RESULT, Home.Club.ID, isHomeWon ? "WIN_NORMAL" : "LOSE"));
        events.Insert(2, new(new(1, 0, 0), Event.TEAM_RESULT, Away.Club.ID, isHomeWon ? "LOSE" : "WIN_NORMAL"));
    }

    public TeamData Home { get; }
    public TeamData Away { get; } = MakeTeam(MakeClub("Away"));

    public MatchRecord Record => new()
    {
        HomeTeam = Home, AwayTeam = Away, Events = events, ManOfMatch = Home.Squad.Batters[0],
        SelectedEvents =
        [
            .. events.Where(static happened => happened.EventType is Event.BALL_HIT_BOUNDARY or Event.BALL_OUT_OF_FIELD)
                .Select(static happened => happened.Timeline),
        ],
    };

    public LiveMatchData Decode() => Decode(Record);

    public LiveMatchData Decode(MatchRecord record) =>
        MatchRecordDecoder.ProcessMatchRecord(new MatchData
        {
            HomeClub = Home.Club.GetClubInfoData(), AwayClub = Away.Club.GetClubInfoData(),
        }, record, null, Home.Club.ID);

    private static ClubData MakeClub(string name)
    {
        var club = new ClubData { ID = Guid.NewGuid(), Name = name };
        var (emblem, jersey) = new Tailor(new Random(name.Length)).Dress(name);
        club.Buy(emblem);
        club.Buy(jersey);
        return club;
    }

    private static TeamData MakeTeam(ClubData club)
    {
        var players = Enumerable.Range(1, 16).Select(number => new PlayerData
        {
            ID = Guid.NewGuid(), FirstName = club.Name, LastName = $"Player{number}", ShirtNumber = number, Condition = 100,
            SpecialityID = number < 7 ? CricketSpeciality.SPINBOWLER : CricketSpeciality.WICKETKEEPER,
        });
        return new TeamData { Club = club, Squad = SquadBuilder.Build(players, DateTime.UnixEpoch) };
    }

    private int GetRuns(int inning) => Decode().Balls.Where(ball => ball.Timeline.Inning == inning).Sum(static ball => ball.Runs);

    private void Play(string[] overs)
    {
        used.Clear();
        for (var over = 0; over < overs.Length; over++)
        {
            now = now with { Over = over, Ball = 1 };
            if (over == 0) BeginInnings();
            Add(Event.ASSIGN_BOWLER, bowler = bowling.Squad.Bolwers[over]);
            Assign(over == 0 ? NextBatsman() : other, over == 0 ? NextBatsman() : striker);
            foreach (var ball in overs[over].Split(' '))
            {
                Bowl(ball);
                now.Ball++;
            }
        }
    }

    private void BeginInnings() => Add(Event.ASSIGN_WICKETKEEPER, bowling.Squad.WicketKeepers[0]);

    private void Assign(Guid striker, Guid other)
    {
        Add(Event.ASSIGN_BATSMAN_A, this.striker = striker);
        Add(Event.ASSIGN_BATSMAN_B, this.other = other);
    }

    private Guid NextBatsman() => batting.Squad.Batters.Find(used.Add);

    private void Bowl(string ball)
    {
        while (ball.Split('+', 2) is [var extra, var rest])
        {
            Add(Event.BOWLER_THROW_BALL, bowler);
            Add(extra == "wd" ? Event.ILLEGAL_BOWLED_BALL_WD : Event.ILLEGAL_BOWLED_BALL_NB, bowler);
            Add(Event.ILLEGAL_BOWLED_BALL_ATK_EXTRA, bowler);
            ball = rest;
        }
        Add(Event.BOWLER_THROW_BALL, bowler);
        Add(Event.BATSMAN_BATS, striker, $"{bowler}");
        if (ball is "4" or "6") Hit(ball == "4" ? Event.BALL_HIT_BOUNDARY : Event.BALL_OUT_OF_FIELD);
        else if (ball == ".") Add(Event.BATSMAN_NOT_HIT_BALL, striker);
        else if (char.IsDigit(ball[0])) Run(ball[0] - '0');
        else Dismiss(ball);
    }

    private void Hit(Event result)
    {
        Add(Event.BATSMAN_HIT_BALL, striker);
        Add(result, striker, $"0|{bowler}");
    }

    private void Run(int runs)
    {
        var fielder = bowling.Squad.LineUp[3].PlayerID;
        Add(Event.BATSMAN_HIT_BALL, striker);
        Add(Event.FILDER_CATCH_BALL_ON_GROUND, fielder, $"{fielder}");
        Add(runs switch { 0 => Event.BATSMAN_DO_0_RUN, 1 => Event.BATSMAN_DO_1_RUN, 2 => Event.BATSMAN_DO_2_RUN, _ => Event.BATSMAN_DO_3_RUN }, striker,
            $"0|{bowler}");
        if (runs % 2 == 1) Assign(other, striker);
    }

    private void Dismiss(string how)
    {
        var fielder = bowling.Squad.WicketKeepers[0];
        if (how[0] is 'c' or 'r') Add(Event.BATSMAN_HIT_BALL, striker);
        var (type, detail) = how[0] switch
        {
            'b' => (Event.BATSMAN_OUT_BOWL, $"0|{bowler}"),
            'l' => (Event.BATSMAN_OUT_LBW, $"0|{bowler}"),
            's' => (Event.BATSMAN_OUT_STUMPED, $"0|{bowler}|{fielder}"),
            'c' => (Event.BATSMAN_OUT_CAUGHT, $"0|{fielder}|{bowler}"),
            _ => (Event.BATSMAN_OUT_RUN, $"0|{fielder}|{bowler}|{how[1]}"),
        };
        Add(type, striker, detail);
        if (used.Count < 11) Add(Event.ASSIGN_BATSMAN_A, striker = NextBatsman());
    }

    private void Add(Event type, Guid actor, string? detail = null) => events.Add(new(now, type, actor, detail));
}
