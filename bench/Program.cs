using System.Reflection;
using BenchmarkDotNet.Running;

// Usage: dotnet run -c Release --project bench -- --filter "*Requests*"
BenchmarkSwitcher.FromAssembly(Assembly.GetExecutingAssembly()).Run(args);
