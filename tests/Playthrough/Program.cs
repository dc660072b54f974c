using Quendrix.Harness;
using Quendrix.Playthrough;
using Quendrix.Showcase;

// Plays a program in a real window as a person would: dotnet run --project tests/Playthrough -- showcase
var programs = new Dictionary<string, (Func<int> Run, Action<PlayedWindow> Play)>
{
    ["showcase"] = (ShowcaseScene.Run, ShowcaseVisit.Play),
};
var (run, play) = programs[args[0]];
try
{
    RealWindow.Play(run, play);
    Console.WriteLine($"Played the {args[0]}. Its pictures are in {Repository.Pictures}.");
    return 0;
}
catch (PlayException exception)
{
    Console.Error.WriteLine(exception.Message);
    return 1;
}
