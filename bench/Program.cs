using System.Reflection;
using BenchmarkDotNet.Running;
using Quendrix.Bench;
using Quendrix.Bench.Seasons;

// Usage: dotnet run -c Release --project bench -- --filter "*Requests*"
// or: dotnet run -c Release --project bench -- scores|tactics|patience|rankings|chat
// or: dotnet run -c Release --project bench -- seasons WORLDS
// or, with a window: dotnet run -c Release --project bench -- window|match|start|memory
switch (args)
{
    case ["scores"]: return Scores.Run();
    case ["patience"]: return Patience.Run();
    case ["rankings"]: return Rankings.Run();
    case ["chat"]: return await ChatLoad.Run();
    case ["tactics"]: return TacticsTable.Run();
    case [ChatLoad.Games, var server]: return await ChatLoad.Play(new Uri(server));
    case ["seasons", var worlds]: return TenSeasons.Run(int.Parse(worlds));
    case ["window"]: return WindowAtRest.Run();
    case ["match"]: return FieldInPlay.Run();
    case ["start"]: return ReturningPlayer.Run();
    case ["memory"]: return ReturningPlayer.Run(LongVisit.Name);
    case [LongVisit.Name]: return LongVisit.Play();
    case [ReturningPlayer.FirstVisit]: return ReturningPlayer.BeginClub();
    case [ReturningPlayer.SecondVisit]: return ReturningPlayer.ComeBack();
}
BenchmarkSwitcher.FromAssembly(Assembly.GetExecutingAssembly()).Run(args);
return 0;
