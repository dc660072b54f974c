using Quendrix.Harness;
using Quendrix.Playthrough;
using Quendrix.Showcase;

namespace Quendrix.Game.Tests.Ui;

public sealed class ShowcaseTests
{
    [Fact]
    public void Every_widget_can_be_seen_and_pressed()
    {
        using var window = new HeadlessWindow();
        ShowcaseScene.Open(window.Stage);
        ShowcaseVisit.Play(window);
    }
}
