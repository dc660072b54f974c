using Quendrix.Engine;
using Quendrix.Game.Net;

namespace Quendrix.Game.Core;

/// <summary>One download of a published sheet. Its owner starts it and waits until it's finished.</summary>
public sealed class RequestCsvContainer(string name, string uri)
{
    private static readonly TimeSpan Limit = TimeSpan.FromSeconds(30);

    /// <summary>One that the game server publishes.</summary>
    public static RequestCsvContainer Published(string sheet)
    {
        var network = NetworkController.Instance;
        return new RequestCsvContainer(sheet, new Uri(network.Servers[network.ServerSelect].Http, $"/sheets/{sheet}").ToString());
    }

    /// <summary>Null until a success.</summary>
    public string? CsvText { get; private set; }

    /// <summary>Null without a failure.</summary>
    public string? ExceptionMessage { get; private set; }

    public bool IsFinished { get; private set; }

    public bool IsSuccess => CsvText is not null;

    public void RequestCsvText() => Stage.Current.Services.Web.Get(new Uri(uri), Limit, reply =>
    {
        IsFinished = true;
        if (reply.IsSuccess)
        {
            CsvText = reply.Text;
            return;
        }
        ExceptionMessage = reply.Error;
        Log.Warning($"GoogleSheetHelper: error getting csv file: {name}");
    });
}
