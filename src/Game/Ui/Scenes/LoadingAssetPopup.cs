using Quendrix.Engine;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Routines;
using Quendrix.Engine.Text;
using Quendrix.Game.Net;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Ui.Scenes;

/// <summary>The loading screen. It outlives the scenes that the game passes on its way to the main one.</summary>
public sealed class LoadingAssetPopup : Element, IOneOfAKind
{
    private const float SecondsToShowNewQuote = 2.5f;
    private const float BarWidth = 960;

    private static readonly TimeSpan TimeoutLimit = TimeSpan.FromSeconds(60);

    /// <summary>After a fault that long without a step means that the step doesn't come. Facebook alone is given ten seconds to answer.</summary>
    private static readonly TimeSpan LongestStandstill = TimeSpan.FromSeconds(12);

    private static readonly string[] StatusQuotes = ["load_quote_1", "load_quote_2", "load_quote_3", "load_quote_4"];

    private readonly Meter bar = new(26) { Width = BarWidth };
    private readonly Label status = new() { Style = Lettering.Medium with { Color = Ink.White }, Text = Localize("load_wait") };
    private readonly Label quote = new() { Style = Lettering.Title with { Color = Ink.Gold } };
    private int currentQuoteIndex;
    private long lastStep;
    private volatile bool hasFailed;

    public LoadingAssetPopup()
    {
        Place = Place.Fill;
        Children =
        [
            new PageGround(),
            new Logo(),
            new Column(18, horizontal: Align.Center) { Place = Place.At(0.5f, 0, BarWidth, float.NaN, y: 110), Children = [quote, bar, status] },
            new Label
            {
                Place = Place.BottomRight(32, 24, float.NaN, float.NaN), Style = Lettering.Small with { Color = Ink.Mint },
                Text = $"V. {Stage.Current.Services.Desktop.AppVersion}",
            },
        ];
    }

    /// <summary>Made when it is first asked for, and anew after the main scene took it away.</summary>
    public static LoadingAssetPopup Instance => Stage.Current.The<LoadingAssetPopup>() ?? Stage.Current.Kept.Add(new LoadingAssetPopup());

    public static bool IsShowing => Stage.Current.The<LoadingAssetPopup>() is { IsShown: true };

    /// <summary>From 0 to 1.</summary>
    public void SetProgress(float progress)
    {
        bar.Value = progress;
        lastStep = Stage.Current.Time.GetTimestamp();
    }

    public void SetStatus(string key, params object[] values)
    {
        status.Text = Localize(key, values);
        lastStep = Stage.Current.Time.GetTimestamp();
    }

    /// <param name="part">The share of the phase that is done, where it has parts.</param>
    public void ShowPhase(LoadingAssetPhase phase, float part = 0)
    {
        var progress = phase switch
        {
            LoadingAssetPhase.CheckSupportedVersions => 0.07f,
            LoadingAssetPhase.CheckBundleManifest => 0.15f,
            LoadingAssetPhase.FinishLoadingEachCachedBundle => 0.3f + 0.68f * part,
            LoadingAssetPhase.LoadLevelAsny => 0.98f,
            _ => 0.99f,
        };
        SetProgress(progress);
        if (phase == LoadingAssetPhase.FinishLoadingEachCachedBundle) SetStatus("load_percent", (int)(progress * 100));
    }

    protected override void OnShown()
    {
        (lastStep, hasFailed) = (Stage!.Time.GetTimestamp(), false);
        Log.Written += NoteFailure;
        Run(ShowQuotes());
        Run(WatchServer());
        Run(WatchSteps());
    }

    protected override void OnHidden() => Log.Written -= NoteFailure;

    /// <summary>Later the player can go elsewhere while the server thinks; here he'd wait for ever.</summary>
    private static IEnumerator<Wait> WatchServer()
    {
        yield return Wait.Until(static () => NetworkController.Instance.Waited > TimeoutLimit);
        NetworkErrorPopup.Show("lost_connection", NetworkController.LostConnectionCode);
    }

    /// <summary>Whatever fails on the way to the club, the player isn't left before a screen that stands still.</summary>
    private IEnumerator<Wait> WatchSteps()
    {
        yield return Wait.Until(() => hasFailed && !NetworkController.Instance.IsAsking && Stage!.Time.GetElapsedTime(lastStep) > LongestStandstill);
        NetworkErrorPopup.Show("startup_error");
    }

    private void NoteFailure(LogLevel level, string message) => hasFailed |= level == LogLevel.Error;

    private IEnumerator<Wait> ShowQuotes()
    {
        while (true)
        {
            quote.Text = Localize(StatusQuotes[currentQuoteIndex]);
            currentQuoteIndex = (currentQuoteIndex + 1) % StatusQuotes.Length;
            yield return Wait.Seconds(SecondsToShowNewQuote);
        }
    }
}
