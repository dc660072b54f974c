using Quendrix.Model.Fixtures;
using Quendrix.Model.Live;
using Quendrix.Server.Live.Engine;
using static Quendrix.Model.Live.MatchRecordEvent;

namespace Quendrix.Server.Live;

/// <summary>Tells an innings event by event. Games look for each at its place in the delivery, so the order is as it is.</summary>
internal sealed class InningsWriter(int inning, InningsLog log, (Guid Club, SideLog Log) batting, (Guid Club, SideLog Log) bowling)
{
    /// <summary>Runs at which a batsman is applauded.</summary>
    private static readonly (int Runs, string Name)[] Milestones = [(100, "{century}"), (50, "{fifty}"), (30, "{thirty}")];

    private readonly List<MatchRecordEvent> events = [];
    private readonly Dictionary<Guid, int> scores = [];
    private MatchTimeLine now;
    private Guid striker, partner, bowler, fielder;

    private int keeper = log.Keeper;

    /// <summary>No event has told yet who keeps wicket.</summary>
    private bool isKeeperNew = true;

    public List<MatchRecordEvent> Write()
    {
        foreach (var (i, delivery) in log.Deliveries.Index())
        {
            var isFirst = now != (now = new MatchTimeLine(inning, delivery.Over, delivery.Ball));
            (striker, partner) = (Batsman(delivery.Striker), Batsman(delivery.Partner));
            (bowler, fielder) = (Fielder(delivery.Bowler), delivery.Fielder < 0 ? Guid.Empty : Fielder(delivery.Fielder));
            if (isFirst && delivery.Ball == 1) BeginOver();

            Add(Event.BOWLER_THROW_BALL, bowler);
            if (delivery.IsExtra)
            {
                Add(delivery.Outcome == Outcome.Wide ? Event.ILLEGAL_BOWLED_BALL_WD : Event.ILLEGAL_BOWLED_BALL_NB, bowler);
                Add(Event.ILLEGAL_BOWLED_BALL_ATK_EXTRA, bowler);
                continue;
            }
            Add(Event.BATSMAN_BATS, striker, $"{bowler}");
            Tell(delivery);
            if (delivery.IsWicket && i + 1 < log.Deliveries.Count) ComeIn(delivery, log.Deliveries[i + 1]);
            foreach (var injury in log.Injuries.Where(injury => (injury.Over, injury.Ball) == (delivery.Over, delivery.Ball))) Tell(injury);
        }
        return events;
    }

    private void BeginOver()
    {
        if (isKeeperNew) Add(Event.ASSIGN_WICKETKEEPER, Fielder(keeper));
        isKeeperNew = false;
        Add(Event.ASSIGN_BOWLER, bowler);
        TakeEnds(striker, partner);
    }

    private void TakeEnds(Guid facing, Guid waiting)
    {
        Add(Event.ASSIGN_BATSMAN_A, facing);
        Add(Event.ASSIGN_BATSMAN_B, waiting);
    }

    private void Tell(Delivery delivery)
    {
        var isPast = delivery.Outcome is Outcome.Missed or Outcome.Bowled or Outcome.LegBefore or Outcome.Stumped;
        if (!isPast) Add(Event.BATSMAN_HIT_BALL, striker);
        switch (delivery.Outcome)
        {
            case Outcome.Missed: Add(Event.BATSMAN_NOT_HIT_BALL, striker); break;
            case Outcome.Bowled: Add(Event.BATSMAN_OUT_BOWL, striker, $"-|{bowler}"); break;
            case Outcome.LegBefore: Add(Event.BATSMAN_OUT_LBW, striker, $"-|{bowler}"); break;
            case Outcome.Stumped: Add(Event.BATSMAN_OUT_STUMPED, striker, $"-|{bowler}|{fielder}"); break;
            case Outcome.Caught: Add(Event.BATSMAN_OUT_CAUGHT, striker, $"-|{fielder}|{bowler}"); break;
            case Outcome.RunOut: Add(Event.BATSMAN_OUT_RUN, Batsman(delivery.PlayerOut), $"-|{fielder}|{bowler}|{delivery.Runs}"); break;
            case Outcome.Four: Score(Event.BALL_HIT_BOUNDARY, 4); break;
            case Outcome.Six: Score(Event.BALL_OUT_OF_FIELD, 6); break;
            case Outcome.Fielded:
                Add(Event.FILDER_CATCH_BALL_ON_GROUND, fielder, $"{fielder}");
                Score(delivery.Runs switch
                {
                    0 => Event.BATSMAN_DO_0_RUN, 1 => Event.BATSMAN_DO_1_RUN, 2 => Event.BATSMAN_DO_2_RUN, _ => Event.BATSMAN_DO_3_RUN,
                }, delivery.Runs);
                if (delivery.Runs % 2 == 1) TakeEnds(partner, striker);
                break;
        }
    }

    private void Score(Event type, int runs)
    {
        var before = scores.GetValueOrDefault(striker);
        var after = scores[striker] = before + runs;
        var reached = Array.Find(Milestones, milestone => before < milestone.Runs && after >= milestone.Runs).Name;
        Add(type, striker, reached == null ? $"-|{bowler}" : $"-|{bowler}|{reached}");
    }

    /// <summary>The next ball tells who came. Between overs the ends change, but he first takes that of the one who is out.</summary>
    private void ComeIn(Delivery wicket, Delivery next)
    {
        var stays = wicket.IsPartnerOut ? wicket.Striker : wicket.Partner;
        var comes = next.Striker == stays ? next.Partner : next.Striker;
        Add(wicket.IsPartnerOut ? Event.ASSIGN_BATSMAN_B : Event.ASSIGN_BATSMAN_A, Batsman(comes));
    }

    private void Tell(Injury injury)
    {
        var (club, side) = injury.IsBatting ? batting : bowling;
        var player = side.Players[injury.Player];
        var type = injury.IsBatting ? Event.BATSMAN_INJURIES
            : injury.Player == keeper ? Event.WICKETKEEPER_INJURIES
            : player == bowler ? Event.BOWLER_INJURIES
            : Event.FIELDER_INJURIES;
        var substitute = injury.Substitute < 0 ? "" : $"{side.Players[injury.Substitute]}";
        Add(type, player, $"{club}|{substitute}");
        if (injury.Substitute < 0) return;
        Add(Event.PLAYER_OUT, player, substitute);
        if (type == Event.WICKETKEEPER_INJURIES) (keeper, isKeeperNew) = (injury.Substitute, true);
    }

    private Guid Batsman(int number) => batting.Log.Players[number];

    private Guid Fielder(int number) => bowling.Log.Players[number];

    private void Add(Event type, Guid actor, string? detail = null) => events.Add(new MatchRecordEvent(now, type, actor, detail));
}
