using System.Net;
using System.Net.Sockets;
using Quendrix.Game.Net;
using Quendrix.Game.Tests.Fixtures;
using Quendrix.Harness;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Tests.Net;

public class GameSocketTests
{
    [Fact]
    public void A_server_that_gives_no_sign_of_life_is_lost()
    {
        using var over = new ManualResetEventSlim();
        using var server = new AnsweringServer();
        server.Answers["A"] = _ =>
        {
            over.Wait();
            return null;
        };
        using var window = new HeadlessWindow();
        using var socket = new GameSocket(server.Address.Socket, window.Stage) { Patience = TimeSpan.FromSeconds(1) };
        var isLost = false;
        socket.Opened += () => socket.Send(NetworkSerialization.Serialize(new NetworkCommunicationModel("A")));
        socket.Lost += _ => isLost = true;
        socket.Open();
        window.WaitUntil(() => isLost);
        over.Set();
    }

    [Fact]
    public void A_server_that_takes_the_call_and_says_nothing_is_lost_too()
    {
        using var silent = new TcpListener(IPAddress.Loopback, 0);
        silent.Start();
        using var window = new HeadlessWindow();
        using var socket = new GameSocket(new Uri($"ws://{silent.LocalEndpoint}"), window.Stage) { Patience = TimeSpan.FromSeconds(0.5) };
        var isLost = false;
        socket.Lost += _ => isLost = true;
        socket.Open();
        window.WaitUntil(() => isLost);
    }
}
