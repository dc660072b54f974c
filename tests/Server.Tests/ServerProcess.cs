using System.Diagnostics;
using System.Text.RegularExpressions;

namespace Quendrix.Server.Tests;

/// <summary>A server as a program of its own, which can be killed and whose work can be measured. It ends with the test.</summary>
internal sealed class ServerProcess : Process
{
    public ServerProcess(string folder, params string[] options)
    {
        var server = Path.Combine(AppContext.BaseDirectory, "Quendrix.Server.dll");
        StartInfo = new ProcessStartInfo("dotnet", [server, folder, "--any-port", .. options]) { RedirectStandardOutput = true };
        Start();
        Address = new Uri(Regex.Match(StandardOutput.ReadLine()!, @"ws://\S+").Value);
    }

    public Uri Address { get; }

    protected override void Dispose(bool disposing)
    {
        if (disposing && !HasExited)
        {
            Kill();
            WaitForExit();
        }
        base.Dispose(disposing);
    }
}
