using Quendrix.Harness;
using Xunit.Sdk;
using Xunit.v3;

// One stage runs at a time in a process.
[assembly: Parallelization(Mode = ParallelMode.None)]
[assembly: NoLoggedErrors]
