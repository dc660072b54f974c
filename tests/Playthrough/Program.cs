using Quendrix.Harness;
using Quendrix.Playthrough;
using Quendrix.Showcase;

// Plays in a real window as a person would: dotnet run --project tests/Playthrough -- showcase
var visits = new Dictionary<string, (Func<int> Program, Action<PlayedWindow> Play)>
{
    ["showcase"] = (ShowcaseScene.Run, ShowcaseVisit.Play),
    ["title-bar"] = (TitleBarVisit.Run, TitleBarVisit.Play),
    ["tutorial"] = (GameVisits.Run, TutorialVisit.Play),
    ["new-club"] = (GameVisits.Run, GameVisits.BeginClub),
    ["come-back"] = (GameVisits.Run, GameVisits.ComeBack),
    ["menu"] = (GameVisits.Run, MenuVisit.Play),
    ["work"] = (GameVisits.Run, WorkVisit.Play),
};
if (args is not [var name] || !visits.TryGetValue(name, out var visit))
{
    Console.Error.WriteLine($"Say what to play: {string.Join(", ", visits.Keys)}");
    return 2;
}
try
{
    RealWindow.Play(visit.Program, visit.Play);
    Console.WriteLine($"Played {name}.");
    return 0;
}
catch (PlayException exception)
{
    Console.Error.WriteLine(exception.Message);
    return 1;
}
