using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Routines;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Startup.Older;

/// <summary>Looks whether all files of the game are there. First it says what it is about to do, then a ball rolls along a bar.</summary>
public sealed class LoadingAssetBundlePopup : BasePopup
{
    private const int Quotes = 4;
    private const float BallSize = 56;
    private const float BarHeight = 26;
    private const float SecondsPerBundle = 0.4f;

    private readonly IReadOnlyList<string> bundles = AssetBundle.ReadNames();
    private readonly IReadOnlyList<float> megabytes;
    private readonly Column noticePage;
    private readonly Column downloadPage;
    private readonly Label infoText = new() { Style = Lettering.Body, Wraps = true, TextAlign = Align.Center };
    private readonly Label sizeText = new() { Style = Lettering.Note, TextAlign = Align.Center };
    private readonly Meter progressBar = new(BarHeight) { Place = Place.Bottom(BarHeight) };
    private readonly Image ball = new() { SpriteName = "bonus_bowling" };
    private readonly TextButton okButton;

    public LoadingAssetBundlePopup()
    {
        megabytes = [.. bundles.Select(AssetBundle.MegabytesOf)];
        noticePage = new Column
        {
            Children = [new Label { Text = Localize("check_files_notice", bundles.Count, $"{megabytes.Sum():0.00}"), Style = Lettering.Body, Wraps = true }],
        };
        downloadPage = new Column(20)
        {
            Active = false, Children = [infoText, new Element { Height = BallSize + 20, Children = [progressBar, ball] }, sizeText],
        };
        okButton = new TextButton(Localize("check_files"), StartDownload) { Name = "start_check" };
        Frame = new PopupFrame(Localize("check_files"), width: 900) { Body = [noticePage, downloadPage], Foot = [new Gap(), okButton] };
    }

    /// <summary>Each quarter of the way has a line of its own.</summary>
    public static int QuoteAt(float progress) => Math.Clamp((int)MathF.Ceiling(progress * Quotes), 1, Quotes);

    private void StartDownload()
    {
        (noticePage.Active, downloadPage.Active, okButton.Interactable) = (false, true, false);
        Run(Check());
    }

    private IEnumerator<Wait> Check()
    {
        for (var i = 0; i < bundles.Count; i++)
        {
            ShowProgress(i);
            if (AssetBundle.FindMissing(bundles[i]) is { } missing)
            {
                infoText.Text = Localize("file_missing", missing);
                yield break;
            }
            yield return Wait.Seconds(SecondsPerBundle);
        }
        ShowProgress(bundles.Count);
        infoText.Text = Localize("files_complete");
    }

    private void ShowProgress(int done)
    {
        SetProgressBar((float)done / bundles.Count);
        sizeText.Text = Localize("files_checked", done, bundles.Count, $"{megabytes.Take(done).Sum():0.00}", $"{megabytes.Sum():0.00}");
    }

    private void SetProgressBar(float progress)
    {
        infoText.Text = Localize($"load_quote_{QuoteAt(progress)}");
        progressBar.Value = progress;
        ball.Place = Place.At(progress, 0, BallSize, BallSize, y: BarHeight / 2);
        ball.Rotation = -progress * 720;
    }
}
