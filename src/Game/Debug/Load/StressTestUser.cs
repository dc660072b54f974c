using System.Net.WebSockets;
using Newtonsoft.Json.Linq;
using Quendrix.Model.Account;

namespace Quendrix.Game.Debug.Load;

/// <summary>A simulated manager, who logs in as a game does. The server lends him, and gets him back at the end.</summary>
internal sealed class StressTestUser : IAsyncDisposable
{
    private readonly StressTarget target;
    private readonly StressTestNetworkController game;

    private StressTestUser(StressTarget target, StressTestNetworkController game) => (this.target, this.game) = (target, game);

    public Guid ClubGuid { get; private set; }

    public static async Task<StressTestUser> LogIn(StressTarget target)
    {
        var user = new StressTestUser(target, await StressTestNetworkController.StartNewConnection(target.Game));
        try
        {
            var account = (await user.Ask("GetAvailableAccount"))["TestAccount"]!.ToObject<TestAccountReply.Account>()!;
            user.ClubGuid = account.ClubID;
            await user.Ask("Authenticate", ("UID", account.UID), ("FBID", ""));
            return user;
        }
        catch
        {
            await user.DisposeAsync();
            throw;
        }
    }

    /// <returns>What the server answers, also when it refuses.</returns>
    public Task<JObject> Try(string action) => game.Request(action);

    public async Task<StressTestChat> EnterChat() =>
        await StressTestChat.Connect(target, ClubGuid, (string)(await Ask("GetChatTicket"))["Ticket"]!);

    public async ValueTask DisposeAsync()
    {
        try
        {
            if (ClubGuid != Guid.Empty) await game.Request("ReturnTestAccount", ("ClubID", ClubGuid));
        }
        catch (WebSocketException)
        {
            // The server takes back by itself what was lent too long.
        }
        finally
        {
            game.Dispose();
        }
    }

    /// <exception cref="InvalidOperationException">The server refuses.</exception>
    private async Task<JObject> Ask(string action, params (string Key, object? Value)[] values)
    {
        var reply = await game.Request(action, values);
        return reply.Value<bool>("IsSuccess") ? reply : throw new InvalidOperationException($"{action}: {reply["Error"]}");
    }
}
