using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using Quendrix.Engine.Platform;
using Quendrix.Harness;
using WebClient = Quendrix.Engine.Platform.WebClient;

namespace Quendrix.Engine.Tests.Platform;

public sealed class WebClientTests : IDisposable
{
    private static readonly TimeSpan Limit = TimeSpan.FromMinutes(1);

    private readonly HeadlessWindow window = new();
    private readonly HttpListener server;
    private readonly WebClient web = new();
    private readonly Uri address;

    public WebClientTests()
    {
        server = Listen();
        address = new Uri(server.Prefixes.Single());
    }

    public void Dispose()
    {
        server.Close();
        window.Dispose();
    }

    [Fact]
    public void Answers_arrive_on_the_games_thread()
    {
        Serve(request => (200, $"{request.HttpMethod} {new StreamReader(request.InputStream).ReadToEnd()}"));
        var thread = 0;
        var reply = Ask(answer => web.Post(address, new Dictionary<string, string> { ["club"] = "Åland & co" }, Limit, reply =>
        {
            thread = Environment.CurrentManagedThreadId;
            answer(reply);
        }));
        Assert.Equal((true, "POST club=%C3%85land+%26+co"), (reply.IsSuccess, reply.Text));
        Assert.Equal(Environment.CurrentManagedThreadId, thread);
    }

    [Fact]
    public void A_refusal_is_no_success()
    {
        Serve(static _ => (404, "nothing here"));
        var reply = Ask(answer => web.Get(address, Limit, answer));
        Assert.False(reply.IsSuccess);
        Assert.Contains("404", reply.Error);
    }

    [Fact]
    public void A_reply_that_would_fill_the_memory_is_refused()
    {
        Serve(static _ => (200, new string('a', 40_000_000)));
        Assert.False(Ask(answer => web.Get(address, Limit, answer)).IsSuccess);
    }

    [Fact]
    public void A_silent_server_and_a_missing_one_are_given_up()
    {
        Assert.Contains("too long", Ask(answer => web.Get(address, TimeSpan.FromSeconds(0.2), answer)).Error);
        // Nobody else can answer on a port that is taken.
        using var taken = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
        taken.Bind(new IPEndPoint(IPAddress.Loopback, 0));
        Assert.False(Ask(answer => web.Get(new Uri($"http://{taken.LocalEndPoint}/"), Limit, answer)).IsSuccess);
    }

    [Theory]
    [InlineData("http://127.0.0.1:8276/", false)]
    [InlineData("ws://localhost:8322/", false)]
    [InlineData("http://example.org/", true)]
    public void A_proxy_isnt_asked_for_servers_on_this_machine(string server, bool isAsked)
    {
        var proxy = new ProxyForOthers(new WebProxy("http://127.0.0.1:9"));
        Assert.Equal((isAsked, !isAsked), (proxy.GetProxy(new Uri(server)) is not null, proxy.IsBypassed(new Uri(server))));
    }

    /// <summary>Somebody else can take a port between its being found and its use.</summary>
    private static HttpListener Listen()
    {
        for (var tries = 0; ; tries++)
            try
            {
                var listener = new HttpListener { Prefixes = { $"http://127.0.0.1:{FreePort()}/" } };
                listener.Start();
                return listener;
            }
            catch (HttpListenerException) when (tries < 10)
            {
            }
    }

    private static int FreePort()
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        return ((IPEndPoint)listener.LocalEndpoint).Port;
    }

    private void Serve(Func<HttpListenerRequest, (int Code, string Body)> answer) => Task.Run(async () =>
    {
        var context = await server.GetContextAsync();
        var (code, body) = answer(context.Request);
        context.Response.StatusCode = code;
        context.Response.Close(System.Text.Encoding.UTF8.GetBytes(body), willBlock: true);
    });

    private WebReply Ask(Action<Action<WebReply>> send)
    {
        WebReply? reply = null;
        send(answer => reply = answer);
        Assert.Null(reply);
        for (var waited = Stopwatch.StartNew(); reply is null && waited.Elapsed < Limit; Thread.Sleep(1)) window.Frames(1);
        return reply ?? throw new TimeoutException("There was no answer.");
    }
}
