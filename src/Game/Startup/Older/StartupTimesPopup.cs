using System.Globalization;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Services;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Startup.Older;

/// <summary>How long the last start took, where it was measured.</summary>
public sealed class StartupTimesPopup : BasePopup
{
    private readonly IReadOnlyList<TimeCapturingHelper.CaptureSegment> segments =
        TimeCapturingHelper.HasInstance ? TimeCapturingHelper.Instance.Segments : [];

    public StartupTimesPopup()
    {
        var hasSome = segments.Count > 0;
        Frame = new PopupFrame(Localize("startup_times"), width: 900)
        {
            Subtitle = hasSome ? Localize("seconds_in_all", SecondsOf(TimeCapturingHelper.Instance.TotalDuration)) : "",
            Body =
            [
                new Label { Text = Localize("startup_not_measured"), Style = Lettering.Body, Wraps = true, Active = !hasSome },
                .. segments.Select(MakeRow),
            ],
            Foot =
            [
                new TextButton(Localize("write_mail"), SendLogStringToEmail)
                {
                    Weight = ButtonWeight.Outlined, Active = hasSome,
                }, new Gap(), new TextButton(Localize("measure_start"), Restart),
            ],
        };
    }

    private static string SecondsOf(TimeSpan time) => time.TotalSeconds.ToString("0.00");

    private static void Restart()
    {
        TimeCapturingHelper.RecordNextStart();
        LoadSceneManager.Restart();
    }

    private static Column MakeRow(TimeCapturingHelper.CaptureSegment segment) => new(6)
    {
        Children =
        [
            new Row
            {
                Children =
                [
                    new Label { Text = segment.Name, Style = Lettering.Medium }, new Gap(),
                    new Label { Text = SecondsOf(segment.Duration), Style = Lettering.Strong },
                ],
            },
            new Meter(14) { Value = (float)ShareOf(segment) },
        ],
    };

    private static double ShareOf(TimeCapturingHelper.CaptureSegment segment) => segment.Duration / TimeCapturingHelper.Instance.TotalDuration;

    private static string Describe(TimeCapturingHelper.CaptureSegment segment) => string.Create(CultureInfo.InvariantCulture,
        $"{segment.Name}: {SecondsOf(segment.Duration)} ({100 * ShareOf(segment):0} %), {segment.Began:HH:mm:ss.ff} - {segment.Ended:HH:mm:ss.ff}");

    private void SendLogStringToEmail() => SupportMail.Write(Localize("startup_times"), string.Join('\n', segments.Select(Describe)));
}
