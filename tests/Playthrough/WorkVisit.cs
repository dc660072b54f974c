using Quendrix.Harness;

namespace Quendrix.Playthrough;

/// <summary>What a manager does before a match: he looks at it, changes his line-up and has his players trained.</summary>
public static class WorkVisit
{
    public static void Play(PlayedWindow window)
    {
        GameVisits.ComeBack(window);
        GameVisits.AnswerGreetings(window);
        window.Press("Match preview");
        window.WaitFor("Manager: ");
        window.Picture("work-1-preview");
        window.Press("To your team");
        ChangeKeeper(window);
        Train(window);
    }

    private static void ChangeKeeper(PlayedWindow window)
    {
        window.WaitFor("Batting order");
        window.Drag("Gully", onto: "Wicket Keeper");
        window.WaitFor("Unsaved changes");
        window.Picture("work-2-line-up");
        window.Press("Save");
        window.WaitFor("Your changes are saved.");
    }

    private static void Train(PlayedWindow window)
    {
        window.Press("menu");
        window.Press("training", within: "MenuPanel");
        window.Press("Train now");
        window.Press("Medium");
        window.Press("skip");
        window.WaitFor("Training report");
        window.Picture("work-3-training");
        window.Press("Done");
        while (window.Shows("Another star!")) window.Press("OK");
        window.WaitFor("Quick training");
    }
}
