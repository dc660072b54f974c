using System.Net;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Hosting.Server.Features;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;
using Quendrix.Server.Actions;
using Quendrix.Server.Chat;
using Quendrix.Server.Data;
using Quendrix.Server.Transport;

namespace Quendrix.Server;

/// <summary>The local game server: the one authority over clubs, money and leagues. Reached from this machine only.</summary>
public sealed class GameServer : IDisposable
{
    private readonly WebApplication app;
    private readonly ChatSystem chat;

    private GameServer(GameServerOptions options)
    {
        Store = new Store(options);
        app = Build(options);
        chat = new ChatSystem(Store, options);
        Store.Happened += chat.Hear;

        var sheets = new Sheets(options, () => SocketAddress);
        app.UseWebSockets();
        app.Use(RefuseWebPages);
        var stop = app.Lifetime.ApplicationStopping;
        app.Map("/PublicGatewayWS", new Places(options.Places, stop, new Gateway(new ActionTable(Store, options.Log)).Accept).Accept);
        app.Map("/ChatWS", new Places(options.Places, stop, new ChatGateway(chat, Store).Accept).Accept);
        app.MapGet("/", () => "Quendrix");
        app.MapGet("/sheets/{name}", sheets.Get);
        if (options.DebugCalls) new DebugCalls(Store, chat, options.Log).Map(app);
    }

    /// <summary>Games and servers of the same one understand each other.</summary>
    public static string Version => WireVersion.Current;

    /// <summary>All that it knows.</summary>
    public Store Store { get; }

    /// <summary>Where the game opens its connection.</summary>
    public Uri SocketAddress => new UriBuilder("ws", IPAddress.Loopback.ToString(), PortOf(0), "/PublicGatewayWS/").Uri;

    /// <summary>Under it lie "sheets/NAME" and, where allowed, the debug calls in "api/".</summary>
    public Uri HttpAddress => new UriBuilder("http", IPAddress.Loopback.ToString(), PortOf(1)).Uri;

    /// <summary>Puts a damaged world out of the way, so that the next start makes a new one.</summary>
    public static void SetWorldAside(string folder) => new WorldFile(folder).SetAside();

    /// <exception cref="InvalidDataException">The world is damaged, and there is no good copy of it.</exception>
    /// <exception cref="NotSupportedException">A newer game has written it.</exception>
    /// <exception cref="IOException">It belongs to another server, or can't be written to.</exception>
    public static GameServer Start(GameServerOptions options)
    {
        var server = new GameServer(options);
        try
        {
            server.app.StartAsync().GetAwaiter().GetResult();
            return server;
        }
        catch
        {
            server.Dispose();
            throw;
        }
    }

    public void WaitForShutdown() => app.WaitForShutdownAsync().GetAwaiter().GetResult();

    public void Dispose()
    {
        chat.Dispose();
        app.DisposeAsync().AsTask().GetAwaiter().GetResult();
        Store.Dispose();
    }

    /// <summary>The empty builder reads neither settings files nor the environment: the options alone count.</summary>
    private static WebApplication Build(GameServerOptions options)
    {
        var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions());
        builder.Services.AddRoutingCore();
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel =>
        {
            // Those who have no place yet: they are neither games nor chats.
            kestrel.Limits.MaxConcurrentConnections = Math.Max(4, options.Places / 4);
            kestrel.Limits.KeepAliveTimeout = TimeSpan.FromSeconds(5);
            kestrel.Listen(IPAddress.Loopback, options.SocketPort);
            kestrel.Listen(IPAddress.Loopback, options.HttpPort);
        });
        return builder.Build();
    }

    /// <summary>A page in a browser could reach loopback too. Browsers, unlike the game, say where they come from.</summary>
    private static Task RefuseWebPages(HttpContext context, RequestDelegate next)
    {
        if (!context.Request.Headers.ContainsKey("Origin")) return next(context);
        context.Response.StatusCode = StatusCodes.Status403Forbidden;
        return Task.CompletedTask;
    }

    private int PortOf(int endpoint)
    {
        var addresses = app.Services.GetRequiredService<IServer>().Features.Get<IServerAddressesFeature>()!;
        return new Uri(addresses.Addresses.ElementAt(endpoint)).Port;
    }
}
