using System.Reflection;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Server;
using Quendrix.Server.Actions;

namespace Quendrix.Game.Tests.Net;

public sealed class RequestTests
{
    /// <summary>Both sides are written by hand, and a name with a letter too many would only be noticed by who needs its answer.</summary>
    [Fact]
    public void The_server_knows_every_request_that_the_game_can_send()
    {
        using var game = TestGame.LoggedIn();
        NetworkController.Instance.BeginPractice(static _ => Reply.Failed("nobody answers"));
        var asked = from operation in typeof(NetworkController).GetMethods(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly)
                    where operation.ReturnType.IsSubclassOf(typeof(ServerCall)) && !operation.IsGenericMethod
                    select (ServerCall)operation.Invoke(NetworkController.Instance, [.. operation.GetParameters().Select(Make)])! into call
                    where call.HttpEndPoint is null
                    select call.ActionName;
        var known = typeof(GameServer).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(Feature)))
            .SelectMany(static type => type.GetMethods(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly))
            .Select(static action => action.Name);
        Assert.Empty(asked.ToList().Except(known));
    }

    [Fact]
    public void A_shelf_is_changed_place_by_place_whatever_the_answers()
    {
        using var game = TestGame.LoggedIn();
        var (network, sent, wanted) = (NetworkController.Instance, new List<string>(), new Dictionary<int, int> { [2] = 8, [3] = 9 });
        network.BeginPractice(message =>
        {
            // The game asks for other things by itself.
            if (message.Values["Position"] is { } position) sent.Add($"{position}: {message.Values["StickerID"]}");
            return Reply.Failed("no");
        });
        var user = UserManager.Instance.UserData!;
        user.ActiveAchievementSticker = new() { [1] = 5, [2] = 7 };
        var isDone = false;
        network.Run(network.UpdateActiveSticker(wanted, () => isDone = true));
        game.WaitUntil(() => isDone);
        Assert.Equal(["1: 0", "2: 8", "3: 9"], sent);
        Assert.Same(wanted, user.ActiveAchievementSticker);
    }

    private static object? Make(ParameterInfo parameter) => parameter.ParameterType switch
    {
        { IsValueType: true } type => Activator.CreateInstance(type),
        { IsInterface: true, GenericTypeArguments: [var item] } => Array.CreateInstance(item, 0),
        { IsInterface: true, GenericTypeArguments: { Length: 2 } items } => Activator.CreateInstance(typeof(Dictionary<,>).MakeGenericType(items)),
        var type when type == typeof(string) => "",
        var type when type.GetConstructor([]) is not null => Activator.CreateInstance(type),
        _ => null,
    };
}
