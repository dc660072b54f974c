using Quendrix.Engine;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Model.Account;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Net;

/// <summary>
/// The one client of the game server: a queue of questions with one on its way at a time. Replies carry no number, so each belongs
/// to the question at the head. It never connects again by itself; a lost connection ends in a restart of the game.
/// </summary>
public sealed partial class NetworkController : Singleton<NetworkController>, IPauseAware
{
    /// <summary>The number that a player can tell us.</summary>
    public const int LostConnectionCode = 1002;

    /// <summary>A longer one ends in a restart: the model is too old then.</summary>
    private static readonly TimeSpan LongestPause = TimeSpan.FromMinutes(5);

    private readonly Queue<ServerCall> calls = new();
    private GameSocket? socket;
    private Func<NetworkCommunicationModel, Reply>? standIn;
    private bool hasOpened;
    private long waitsSince;

    /// <summary>Raised at the first successful opening.</summary>
    public event Action? OnNetworkOpen;

    /// <summary>Raised when the connection fails, with the reason.</summary>
    public event Action<string>? OnError;

    /// <summary>Set by the program, and by the server list that is read at the start.</summary>
    public Dictionary<ServerSelect, ServerAddress> Servers { get; } =
        Enum.GetValues<ServerSelect>().ToDictionary(static select => select, static _ => ServerAddress.Local);

    /// <summary>Set by the program. The servers know it too.</summary>
    public string PassPhrase { get; set; } = "";

    public ServerSelect ServerSelect { get; set; } = ServerSelect.Production;

    public bool IsOpen => socket is { IsOpen: true };

    /// <summary>An answer is still to come.</summary>
    public bool IsAsking => socket is not null && calls.Count > 0;

    /// <summary>How long the question at the head has waited for its answer.</summary>
    public TimeSpan Waited => IsAsking ? Stage!.Time.GetElapsedTime(waitsSince) : default;

    private static UserData OwnUser => UserManager.Instance.UserData!;

    private static ClubData OwnClub => UserManager.Instance.ClubData!;

    private static Guid LeagueSquadID => UserManager.Instance.SquadData!.ID;

    /// <summary>What was asked over an earlier connection gets no answer any more, and fails.</summary>
    public void StartNewConnection()
    {
        socket?.Dispose();
        if (calls.TryPeek(out var sent) && sent.Status == RequestStatus.Start) AnswerHead(Reply.Failed(ServerError.ConnectionLost));
        socket = new GameSocket(Servers[ServerSelect].Socket, Stage!);
        socket.Opened += OnSocketOpen;
        socket.Received += OnReceived;
        socket.Lost += OnSocketLost;
        Log.Info($"NetworkController: connecting to {Servers[ServerSelect].Socket}");
        socket.Open();
    }

    /// <summary>While the player practises in a club that isn't his, the server hears nothing.</summary>
    /// <param name="answer">Told what somebody asks.</param>
    public void BeginPractice(Func<NetworkCommunicationModel, Reply> answer) => standIn = answer;

    /// <summary>Whoever asked for the practice club is gone with it, and gets no answer.</summary>
    public void EndPractice()
    {
        standIn = null;
        if (!IsOpen) StartNewConnection();
    }

    public void CloseCommunication()
    {
        socket?.Dispose();
        socket = null;
    }

    /// <summary>Asks the server. The question waits until the connection is open and all earlier ones are answered.</summary>
    public T Request<T>(T call) where T : ServerCall
    {
        Log.Info($"NetworkController.Request() with ActionName: {call.ActionName}");
        if (standIn is not null)
        {
            AnswerInPractice(call);
            return call;
        }
        calls.Enqueue(call);
        if (calls.Count == 1) SendHead();
        return call;
    }

    /// <summary>A manager who has no club of his own yet knows nothing that could be too old.</summary>
    public void PauseChanged(bool paused)
    {
        if (!paused && socket is not null && UserManager.Instance.IsLogin && Stage!.LastPause > LongestPause) Run(StartAnew());
    }

    protected override void OnDestroyed()
    {
        Log.Written -= Report;
        CloseCommunication();
    }

    /// <summary>What the player had begun before the pause is brought to its end.</summary>
    private static IEnumerator<Wait> StartAnew()
    {
        while (!UIManager.MayStartAnew) yield return Wait.Frame;
        NetworkErrorPopup.Show("timeout", callbackButtonPressed: ReportComeback);
    }

    private static void ReportComeback() => AnalyticManager.Instance.Report(AnalyticEventID.Popup_Timeout_Comeback);

    private static NetworkCommunicationModel Message(string action, ReadOnlySpan<(string Key, object? Value)> values)
    {
        var message = new NetworkCommunicationModel(action);
        foreach (var (key, value) in values) message.AddValueData(key, value);
        return message;
    }

    private ServerCall<ServerReply> Ask(string action, params ReadOnlySpan<(string Key, object? Value)> values) =>
        Ask<ServerReply>(action, values);

    /// <summary>
    /// Asks nothing while the player is told that the game has to start anew. That message may stand there all night, and news that the
    /// server tells only once would be lost with the old game.
    /// </summary>
    private ServerCall<T> Ask<T>(string action, params ReadOnlySpan<(string Key, object? Value)> values) where T : class
    {
        var call = new ServerCall<T>(Message(action, values));
        return NetworkErrorPopup.IsShowing ? call : Request(call);
    }

    private static Guid CompetitionOf(CompetitiveType type) => OwnClub.Competitives.GetValueOrDefault(type);

    /// <summary>The server reads these maps by the number of the competition.</summary>
    private static Dictionary<int, int> ByNumber(IReadOnlyDictionary<CompetitiveType, int> map) =>
        map.ToDictionary(static entry => (int)entry.Key, static entry => entry.Value);

    private void OnSocketOpen()
    {
        Log.Info("NetworkController.OnSocketOpen() Init success");
        if (!hasOpened) OnNetworkOpen?.Invoke();
        hasOpened = true;
        SendHead();
    }

    private void SendHead()
    {
        waitsSince = Stage!.Time.GetTimestamp();
        if (!IsOpen || !calls.TryPeek(out var call) || call.Status != RequestStatus.Idle) return;
        if (UserManager.HasInstance && UserManager.Instance.UserData is { } user) call.Message.AddValueData("default_userID", user.ID);
        call.MarkSent();
        if (call.HttpEndPoint is null) socket!.Send(NetworkSerialization.Serialize(call.Message));
        else PostForm(call);
    }

    /// <summary>Not within the call either, as from the server.</summary>
    private void AnswerInPractice(ServerCall call)
    {
        call.MarkSent();
        Stage!.Post(() =>
        {
            if (standIn is not null) call.Answer(standIn(call.Message));
        });
    }

    private void PostForm(ServerCall call)
    {
        var form = call.Message.Values.Properties().ToDictionary(static value => value.Name, static value => value.Value.ToString());
        var address = new Uri(Servers[ServerSelect].Http, call.HttpEndPoint);
        Stage!.Services.Web.Post(address, form, TimeSpan.FromSeconds(30), answer => AnswerHead(HttpReply.Read(answer)));
    }

    private void OnReceived(byte[] message)
    {
        try
        {
            var values = NetworkSerialization.Deserialize(message).Values;
            AnswerHead(new Reply(values.Value<bool?>("IsSuccess") ?? false, values));
        }
        catch (Exception exception)
        {
            Log.Error("NetworkController: an unreadable reply", exception);
            AnswerHead(Reply.Failed(ServerError.Incomplete));
        }
    }

    /// <summary>The question leaves the queue after its reply was handled, so questions asked on the way wait behind all others.</summary>
    private void AnswerHead(Reply reply)
    {
        if (!calls.TryPeek(out var call) || call.Status != RequestStatus.Start)
        {
            Log.Warning("NetworkController: the server spoke unasked.");
            return;
        }
        Log.Info($"Response: {call.ActionName} - IsSuccess = {reply.IsSuccess}");
        call.Answer(reply);
        if (calls.TryPeek(out var head) && head == call) calls.Dequeue();
        SendHead();
    }

    /// <summary>Nobody is left waiting: all questions fail, and the player is told once.</summary>
    private void OnSocketLost(string reason)
    {
        Log.Warning($"NetworkController.OnSocketError() Message: {reason}");
        var isFull = socket is { IsTurnedAway: true };
        CloseCommunication();
        // Whoever asks again at once would otherwise be answered for ever.
        ServerCall[] waiting = [.. calls];
        calls.Clear();
        foreach (var call in waiting) call.Answer(Reply.Failed(ServerError.ConnectionLost));
        if (standIn is null && isFull) NetworkErrorPopup.Show("server_full");
        else if (standIn is null) NetworkErrorPopup.Show("lost_connection", LostConnectionCode, ReportComeback);
        OnError?.Invoke(reason);
    }
}
