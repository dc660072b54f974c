using Quendrix.Engine.Widgets;
using Quendrix.Harness;

namespace Quendrix.Playthrough;

/// <summary>Presses every kind of widget once, in both languages.</summary>
public static class ShowcaseVisit
{
    public static void Play(PlayedWindow window)
    {
        window.WaitFor("Showcase");
        window.Picture("showcase-english");

        window.Press("Play now");
        window.Press("Buy");
        window.WaitFor("Pressed 2 times");

        window.Press("Power play");
        window.Press("Music");
        window.Press("volume");
        window.WaitFor("50 %");
        window.Press("country");
        window.Picture("showcase-list");
        window.Press("Thailand");
        window.WaitUntil(() => window.Find<DropDown>("country").Chosen == 1);

        window.Type("ฟ้า Moore", into: "name");
        window.WaitFor("ฟ้า Moore");
        window.ScrollTo("Player 30", over: "players");
        window.Press("Bowl");
        window.Picture("showcase-used");

        window.Press("ไทย");
        window.WaitFor("ตู้โชว์");
        window.Picture("showcase-thai");
    }
}
