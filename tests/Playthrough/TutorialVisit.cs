using Quendrix.Harness;

namespace Quendrix.Playthrough;

/// <summary>The first minutes of somebody who does what he is shown: he picks, plays, is paid, trains, and gets a club.</summary>
public static class TutorialVisit
{
    public static void Play(PlayedWindow window)
    {
        window.WaitFor("I'm in!");
        window.Press("I'm in!");
        window.WaitFor("overslept");
        window.Pass(1);
        window.Picture("tutorial-1-pick");
        window.Drag("R BHOSALE", onto: "Gully");
        window.Press("Save");
        window.WaitFor("Play!");
        window.Press("Play!");
        window.WaitFor("Who dares to play us?");
        window.WaitFor("The last over");
        window.Pass(1);
        window.Picture("tutorial-2-match");
        window.WaitFor("Your prize");
        window.Press("OK");
        window.Press("Train now");
        window.Press("Medium");
        window.WaitFor("Training report");
        window.Picture("tutorial-3-report");
        window.Press("Done");
        window.Press("Choose");
        window.Press("Token");
        window.Press("Claim");
        window.Press("Give me my club!");
        window.Press("Confirm");
        window.WaitUntil(() => window.Stage.Scenes.ActiveName == "MainScene");
        window.Press("Welcome!");
        window.WaitFor("Welcome to the club!");
        window.WaitFor("Pick my team");
        window.Picture("tutorial-4-home");
        window.Press("Pick my team");
        window.WaitFor("Bring him on!");
        window.Picture("tutorial-5-team");
        window.Press("Substitutes");
        window.WaitFor("Drag him over.");
        window.Pass(1);
        window.Picture("tutorial-6-swap");
    }
}
