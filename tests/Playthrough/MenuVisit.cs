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
        foreach (var page in Pages)
        {
            window.Press("menu");
            if (page == Pages[0]) window.Picture("menu");
            window.Press(page, within: "MenuPanel");
            window.Picture($"page-{page}");
        }
    }
}
