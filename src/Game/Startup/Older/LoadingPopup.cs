using Quendrix.Engine.Layout;
using Quendrix.Engine.Routines;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Startup.Older;

/// <summary>A loading screen that gives tips meanwhile. None comes again before all others were shown.</summary>
public sealed class LoadingPopup : BasePopup
{
    public const int QuoteCount = 20;

    private const float SecondsPerQuote = 3;

    private readonly Label playerQuote = new() { Name = "tip", Style = Lettering.Title, Wraps = true, TextAlign = Align.Center, Height = 130 };
    private readonly Label loadingStatus = new() { Style = Lettering.Note, TextAlign = Align.Center };
    private readonly Meter statusBar = new(26);
    private readonly List<int> quoteList = [];

    public LoadingPopup()
    {
        Frame = new PopupFrame(Localize("loading_tips"), width: 900)
        {
            Body = [playerQuote, statusBar, loadingStatus], Foot = [new Gap(), new TextButton(Localize("next_tip"), RandomQuote)],
        };
    }

    /// <param name="percentage">From 0 to 100.</param>
    public void SetDownloadProgress(float percentage)
    {
        statusBar.Value = percentage / 100;
        loadingStatus.Text = Localize("load_percent", (int)percentage);
    }

    public void RandomQuote()
    {
        if (quoteList.Count == 0) quoteList.AddRange(Enumerable.Range(1, QuoteCount));
        var chosen = Random.Shared.Next(quoteList.Count);
        playerQuote.Text = Localize($"loading_tip{quoteList[chosen]:00}");
        quoteList.RemoveAt(chosen);
    }

    protected override void OnShown()
    {
        base.OnShown();
        Run(Load());
    }

    private IEnumerator<Wait> Load()
    {
        for (var shown = 0; shown <= QuoteCount; shown++)
        {
            SetDownloadProgress(100f * shown / QuoteCount);
            if (shown < QuoteCount) RandomQuote();
            yield return Wait.Seconds(SecondsPerQuote);
        }
    }
}
