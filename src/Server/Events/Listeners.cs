using System.Collections.Concurrent;
using Quendrix.Server.Data;

namespace Quendrix.Server.Events;

/// <summary>Everybody who <see cref="IHearsOf{T}"/> something.</summary>
internal static class Listeners
{
    private static readonly (Type Heard, string Name, Action<Work, Happening> Tell)[] All =
    [
        .. from type in typeof(Listeners).Assembly.GetTypes()
           where type is { IsClass: true, IsAbstract: false }
           from contract in type.GetInterfaces()
           where contract.IsGenericType && contract.GetGenericTypeDefinition() == typeof(IHearsOf<>)
           orderby type.FullName
           let heard = contract.GetGenericArguments()[0]
           select (heard, type.Name, MakeCall(heard, Activator.CreateInstance(type, nonPublic: true)!)),
    ];

    private static readonly ConcurrentDictionary<Type, (string Name, Action<Work, Happening> Tell)[]> ByEvent = [];

    /// <summary>Who fails to hear it spoils it for nobody else.</summary>
    public static void Tell(Work work, Happening happened)
    {
        var listeners = ByEvent.GetOrAdd(happened.GetType(),
            static type => [.. All.Where(entry => entry.Heard.IsAssignableFrom(type)).Select(static entry => (entry.Name, entry.Tell))]);
        foreach (var (name, tell) in listeners)
            work.Attempt($"What {name} makes of {happened.GetType().Name} of club {happened.Club}", () => tell(work, happened));
    }

    private static Action<Work, Happening> MakeCall(Type heard, object listener) =>
        (Action<Work, Happening>)typeof(Listeners).GetMethod(nameof(Call), System.Reflection.BindingFlags.NonPublic | System.Reflection.BindingFlags.Static)!
            .MakeGenericMethod(heard).Invoke(null, [listener])!;

    private static Action<Work, Happening> Call<T>(IHearsOf<T> listener) where T : Happening =>
        (work, happened) => listener.Hear(work, (T)happened);
}
