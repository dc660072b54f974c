using Quendrix.Engine.Platform;
using Quendrix.Game.Core;
using Quendrix.Harness;

namespace Quendrix.Game.Tests.Core;

public class RequestCsvContainerTests
{
    [Theory]
    [InlineData(true, "a,b", null)]
    [InlineData(false, null, "404")]
    public void A_download_ends_with_a_text_or_a_reason(bool succeeds, string? text, string? reason)
    {
        var web = new SlowWeb();
        using var window = new HeadlessWindow(change: machine => machine with { Web = web });
        var container = new RequestCsvContainer("Offers", "https://localhost/offers.csv");

        container.RequestCsvText();
        Assert.Equal((false, false), (container.IsFinished, container.IsSuccess));
        web.Answer!(new WebReply(succeeds, "a,b"u8.ToArray(), succeeds ? "" : "404"));

        Assert.Equal((true, succeeds), (container.IsFinished, container.IsSuccess));
        Assert.Equal((text, reason), (container.CsvText, container.ExceptionMessage));
    }

    private sealed class SlowWeb : IWebClient
    {
        public Action<WebReply>? Answer { get; private set; }

        public void Get(Uri address, TimeSpan limit, Action<WebReply> answer) => Answer = answer;

        public void Post(Uri address, IReadOnlyDictionary<string, string> form, TimeSpan limit, Action<WebReply> answer) =>
            throw new NotSupportedException();
    }
}
