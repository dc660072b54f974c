using Newtonsoft.Json;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Live;
using static Quendrix.Model.Live.MatchRecordEvent;

namespace Quendrix.Server.Tests.Model.Live;

public class MatchRecordTests
{
    [Fact]
    public void A_record_travels_whole()
    {
        var ball = new MatchTimeLine(2, 19, 6);
        var wicket = new MatchRecordEvent(ball, Event.BATSMAN_OUT_BOWL, Guid.NewGuid(), $"0|{Guid.NewGuid()}");
        var record = new MatchRecord { ManOfMatch = wicket.MainActor, Events = [wicket], SelectedEvents = [ball] };

        var read = JsonConvert.DeserializeObject<MatchRecord>(JsonConvert.SerializeObject(record))!;

        Assert.Equal([wicket], read.Events);
        Assert.Equal([ball], read.SelectedEvents);
        Assert.Equal(record.ManOfMatch, read.ManOfMatch);
    }
}
