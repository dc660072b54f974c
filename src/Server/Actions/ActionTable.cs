using System.Reflection;
using Newtonsoft.Json.Linq;
using Quendrix.Model.Wire;
using Quendrix.Server.Data;

namespace Quendrix.Server.Actions;

/// <summary>Every action that the server answers, found by its name in the <see cref="Feature"/>s.</summary>
internal sealed class ActionTable(Store store, Action<string> log)
{
    /// <summary>A game that has many requests under way finds each one's answer by it.</summary>
    private const string RequestId = "RequestID";

    private static readonly Dictionary<string, ActionMethod> Actions = Methods.ToDictionary(method => method.Name, method => new ActionMethod(method));

    public static IEnumerable<MethodInfo> Methods => typeof(ActionTable).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(Feature)))
        .SelectMany(type => type.GetMethods(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly));

    /// <summary>Their answers are the longest. They wait for each other, so that who plays waits for one of them at most.</summary>
    private readonly SemaphoreSlim logins = new(1);

    /// <summary>One envelope in, one out, whatever comes.</summary>
    public async ValueTask<byte[]> Answer(ReadOnlyMemory<byte> message, Session session)
    {
        var isLogin = false;
        var reply = new NetworkCommunicationModel();
        var sender = session.Sender;
        Guid? requestId = null;
        try
        {
            Refusal.If(message.Length > MessageReader.Limit, "The request is too long.");
            var request = Read(message);
            reply.ActionName = request.ActionName;
            if (Guid.TryParse(request.Values[RequestId]?.ToString(), out var id)) requestId = id;
            if (!Actions.TryGetValue(request.ActionName, out var action))
                throw new Refusal($"The server can't do \"{request.ActionName}\".");

            var arguments = action.Read(request.Values);
            if (!action.NeedsLogin)
            {
                await logins.WaitAsync();
                isLogin = true;
            }
            // The values are read inside the job: those that can't be written undo the action.
            reply.Values = store.RunInSteps(work =>
            {
                session.Sender = sender;
                return Success(action.Run(work, session, request.Values, arguments));
            });
            return Write(reply, requestId);
        }
        catch (Exception failure)
        {
            session.Sender = sender;
            reply.Values = Failure(reply.ActionName, failure);
            return Write(reply, requestId);
        }
        finally
        {
            if (isLogin) logins.Release();
        }
    }

    private static byte[] Write(NetworkCommunicationModel reply, Guid? requestId)
    {
        if (requestId is not null) reply.Values[RequestId] = requestId;
        return NetworkSerialization.Serialize(reply);
    }

    private static NetworkCommunicationModel Read(ReadOnlyMemory<byte> message)
    {
        try
        {
            return NetworkSerialization.Deserialize(message.Span);
        }
        catch (Exception)
        {
            throw new Refusal("The request can't be read.");
        }
    }

    private static JObject Success(object values)
    {
        var reply = JObject.FromObject(values);
        reply.AddFirst(new JProperty("IsSuccess", true));
        return reply;
    }

    private JObject Failure(string action, Exception failure)
    {
        if (failure is not Refusal) log($"{action} failed: {failure}");
        var error = failure switch
        {
            Refusal refusal => refusal.Message,
            UnauthorizedAccessException => "error_no_write_access",
            IOException => "error_disk",
            _ => "Something went wrong on the server.",
        };
        var reply = failure is Refusal { Details: { } details } ? JObject.FromObject(details) : [];
        (reply["IsSuccess"], reply["Error"]) = (false, error);
        return reply;
    }
}
