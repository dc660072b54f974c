using System.Diagnostics;
using Quendrix.Harness;
using Quendrix.Playthrough;

namespace Quendrix.Bench;

/// <summary>Founds a club, starts the game again as its manager does, skips the logo, and tells how soon the main scene is there.</summary>
internal static class ReturningPlayer
{
    public const string FirstVisit = "first-visit";
    public const string SecondVisit = "second-visit";

    public static int Run() => Run(SecondVisit);

    /// <param name="secondVisit">What the manager does when he comes back, as this program is told it.</param>
    public static int Run(string secondVisit)
    {
        var saves = Directory.CreateTempSubdirectory();
        try
        {
            return Visit(FirstVisit, saves) + Visit(secondVisit, saves);
        }
        finally
        {
            saves.Delete(recursive: true);
        }
    }

    public static int BeginClub()
    {
        RealWindow.Play(GameVisits.Run, GameVisits.BeginClub);
        return 0;
    }

    public static int ComeBack()
    {
        RealWindow.Play(GameVisits.Run, static window =>
        {
            GameVisits.ComeBack(window);
            Console.WriteLine($"main scene after {(DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds:0.0} s");
        });
        return 0;
    }

    /// <summary>Each needs a process of its own: the start of one is what is measured.</summary>
    private static int Visit(string name, DirectoryInfo saves)
    {
        var start = new ProcessStartInfo(Environment.ProcessPath!, name) { Environment = { ["QUENDRIX_DATA"] = saves.FullName } };
        using var visit = Process.Start(start)!;
        visit.WaitForExit();
        return visit.ExitCode;
    }
}
