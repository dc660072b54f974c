using System.Reflection;
using BenchmarkDotNet.Running;
using Quendrix.Bench;

// Usage: dotnet run -c Release --project bench -- --filter "*Requests*"
// or, for the window: dotnet run -c Release --project bench -- window
if (args is ["window"]) return WindowAtRest.Run();
BenchmarkSwitcher.FromAssembly(Assembly.GetExecutingAssembly()).Run(args);
return 0;
