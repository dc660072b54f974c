using Quendrix.Engine;

namespace Quendrix.Game.Startup;

/// <summary>A published sheet on its way. It is asked for up to three times.</summary>
internal sealed class CsvTextContent(string name, Uri address)
{
    private const int Attempts = 3;

    private static readonly TimeSpan Limit = TimeSpan.FromSeconds(10);

    private int attempt;

    public bool IsFinished { get; private set; }

    /// <summary>Null when nobody answered.</summary>
    public string? Text { get; private set; }

    public CsvTextContent Request()
    {
        attempt++;
        Stage.Current.Services.Web.Get(address, Limit, reply =>
        {
            if (reply.IsSuccess && reply.Body.Length > 0) Text = reply.Text;
            else
                Log.Warning($"DownloadingAssetController: fail or timeout to request csv: {name} attempt: {attempt}/{Attempts}. {reply.Error}");
            IsFinished = Text is not null || attempt == Attempts;
            if (!IsFinished) Request();
        });
        return this;
    }
}
