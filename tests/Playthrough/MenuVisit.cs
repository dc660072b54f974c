using Quendrix.Harness;

namespace Quendrix.Playthrough;

/// <summary>Opens every page by its button in the menu, in a club that exists.</summary>
public static class MenuVisit
{
    private static readonly string[] Pages =
    [
        "squad", "training", "fixture", "league", "cup", "transfer", "agency", "alliance", "club", "manager", "finance", "ground", "club_shop",
        "option", "home",
    ];

    public static void Play(PlayedWindow window)
    {
        GameVisits.ComeBack(window);
        GameVisits.AnswerGreetings(window);
        window.Press("menu");
        window.Picture("menu");
        window.Press("home", within: "MenuPanel");
        OpenAll(window, page => window.Picture($"page-{page}"));
    }

    /// <param name="look">Told the name of each page as soon as it shows.</param>
    public static void OpenAll(PlayedWindow window, Action<string> look)
    {
        foreach (var page in Pages)
        {
            window.Press("menu");
            window.Press(page, within: "MenuPanel");
            look(page);
        }
    }
}
