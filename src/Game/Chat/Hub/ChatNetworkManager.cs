using Quendrix.Engine;
using Quendrix.Game.Net;
using Quendrix.Model.Chat.Wire;

namespace Quendrix.Game.Chat.Hub;

/// <summary>One chat connection: from the ticket for it to its end. It tells everything on a later frame.</summary>
internal sealed class ChatNetworkManager(Stage stage) : IDisposable
{
    private GameSocket? socket;
    private bool isOver;

    public event Action? Opened;

    public event Action<WireMessage>? Received;

    /// <summary>Raised once, also when it couldn't be made; never after <see cref="Dispose"/>.</summary>
    public event Action<string>? Lost;

    public void ConnectChatServer()
    {
        if (NetworkController.Instance.IsOpen) NetworkController.Instance.GetChatTicket().Otherwise(Lose).Then(reply => Open(reply.Ticket));
        else stage.Post(() => Lose("the game has no connection"));
    }

    public void Send(WireMessage message) => socket?.Send(WireFormat.Write(message));

    public void Dispose()
    {
        isOver = true;
        socket?.Dispose();
    }

    private void Open(string ticket)
    {
        if (isOver) return;
        socket = new GameSocket(NetworkController.Instance.ChatAddress, stage, ticket);
        socket.Opened += () => Opened?.Invoke();
        socket.Received += Read;
        socket.Lost += Lose;
        socket.Open();
    }

    private void Read(byte[] bytes)
    {
        try
        {
            Received?.Invoke(WireFormat.Read(bytes));
        }
        catch (FormatException exception)
        {
            Log.Warning($"ChatNetworkManager: an unreadable message: {exception.Message}");
        }
    }

    private void Lose(string reason)
    {
        if (isOver) return;
        isOver = true;
        Lost?.Invoke(reason);
    }
}
