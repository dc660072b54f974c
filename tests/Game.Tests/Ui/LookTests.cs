using Quendrix.Game.Tests.Ui.Looks;
using Quendrix.Harness;

namespace Quendrix.Game.Tests.Ui;

public sealed class LookTests
{
    /// <summary>How a whole page looks that is made of nothing but the style kit.</summary>
    [Fact]
    public void A_page_is_made_of_the_style_kit()
    {
        using var window = new HeadlessWindow();
        window.Stage.Kept.Add(new HomeLook());
        window.Frames(2);
        window.Picture("look");
        Assert.True(window.Shows("Match preview"));
    }
}
