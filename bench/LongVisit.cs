using System.Diagnostics;
using Quendrix.Game.Ground.Scene;
using Quendrix.Game.Net;
using Quendrix.Game.Ui.Pages;
using Quendrix.Harness;
using Quendrix.Playthrough;
using GamePage = Quendrix.Game.Ui.Pages.Page;

namespace Quendrix.Bench;

/// <summary>A manager opens all pages, looks round at eleven clubs of his league and watches a cup match. Tells what memory that takes.</summary>
internal static class LongVisit
{
    public const string Name = "long-visit";

    private const int Grounds = 11;
    private const float SecondsOfMatch = 60;

    public static int Play()
    {
        RealWindow.Play(GameVisits.Run, static window =>
        {
            GameVisits.ComeBack(window);
            window.WaitFor("Claim");
            GameVisits.AnswerGreetings(window);
            window.Pass(3);
            Tell("home");
            MenuVisit.OpenAll(window, _ => window.Pass(1));
            Tell("all pages");
            VisitGrounds(window);
            Tell("eleven grounds");
            WatchMatch(window);
            Tell("a match, which is the end");
            Console.WriteLine($"live {GC.GetTotalMemory(forceFullCollection: true) >> 20} MB");
        });
        return 0;
    }

    private static void VisitGrounds(PlayedWindow window)
    {
        Guid[] clubs = [];
        NetworkController.Instance.GetLeagueData().Then(reply => clubs = [.. reply.LeagueData.Clubs.Select(static club => Guid.Parse(club.ID))]);
        window.WaitUntil(() => clubs.Length > Grounds);
        foreach (var club in clubs.TakeLast(Grounds))
        {
            IPageMenu.Current!.OpenPage(GamePage.VisitGround, subject: club);
            window.WaitUntil(() => window.Find<MainGround3D>().IsFine);
            window.Drag("Stadium", onto: "back");
            window.Pass(1);
        }
    }

    private static void WatchMatch(PlayedWindow window)
    {
        IPageMenu.Current!.OpenPage(GamePage.Cup);
        window.WaitFor("8-hour cup");
        window.Press("Play", within: "8-hour cup");
        if (window.Shows("Go on")) window.Press("Go on");
        window.Press("Watch live");
        window.WaitUntil(static () => IPageMenu.Current!.CurrentPage == GamePage.Live);
        window.Pass(SecondsOfMatch);
        window.Press("Skip");
        window.Press("Show result");
        window.WaitUntil(() => window.Shows("Victory!") || window.Shows("Defeat"));
    }

    private static void Tell(string after)
    {
        using var process = Process.GetCurrentProcess();
        Console.WriteLine($"{after}: {process.WorkingSet64 >> 20} MB, {process.PeakWorkingSet64 >> 20} at the peak");
    }
}
