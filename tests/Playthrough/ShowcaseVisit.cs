using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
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

        window.Press("PageDot1");
        window.Drag("Player 4", onto: "team");
        window.WaitUntil(() => window.Find<Element>("team").All<IShowsText>().Any(static text => text.ShownText == "Player 4"));
        window.Scroll("hours", 2);
        window.WaitFor("20:00");
        window.Picture("showcase-lists");
        window.Key(Key.Right);
        window.Press("Left");
        window.WaitFor("From the left");
        window.Key(Key.Escape);
        window.Press("back");
        window.WaitFor("Wickets");
        window.Picture("showcase-panels");

        window.Press("PageDot3");
        window.WaitFor("IND");
        window.Scroll("nations", 1);
        window.WaitFor("IRL");
        window.Press("strip_forward");
        window.Press("strip_forward");
        window.WaitFor("6 wins");
        window.Press("Celebrate");
        window.Pass(0.3f);
        window.Picture("showcase-strips");

        window.Press("ไทย");
        window.WaitFor("ตู้โชว์");
        window.Picture("showcase-thai");
    }
}
