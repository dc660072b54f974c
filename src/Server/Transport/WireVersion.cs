using System.Reflection;
using System.Security.Cryptography;
using System.Text;
using Newtonsoft.Json;
using Quendrix.Model.Chat.Wire;
using Quendrix.Server.Actions;

namespace Quendrix.Server.Transport;

/// <summary>
/// Tells whether a game and a server understand each other, and which one is older. Nobody has to think of raising it: the third number is how
/// much they can say to each other, which grows with each feature, and the last one differs wherever that does.
/// </summary>
internal sealed class WireVersion
{
    private readonly SortedSet<string> words = new(StringComparer.Ordinal);
    private readonly HashSet<Type> known = [];

    private WireVersion(IEnumerable<MethodInfo> actions)
    {
        foreach (var action in actions)
        {
            words.Add($"{action.Name} -> {action.ReturnType}");
            Learn(action.ReturnType);
            foreach (var parameter in action.GetParameters())
            {
                words.Add($"{action.Name}({parameter})");
                Learn(parameter.ParameterType);
            }
        }
        foreach (var message in typeof(WireMessage).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(WireMessage)))) Learn(message);
    }

    public static string Current { get; } = Of(ActionTable.Methods).ToString();

    public static Version Of(IEnumerable<MethodInfo> actions) => new WireVersion(actions).Read();

    private Version Read()
    {
        var release = typeof(WireVersion).Assembly.GetName().Version!;
        var sum = SHA256.HashData(Encoding.UTF8.GetBytes(string.Join('\n', words)));
        return new Version(release.Major, release.Minor, words.Count, BitConverter.ToUInt16(sum));
    }

    /// <summary>All that a value can hold, down to the last.</summary>
    private void Learn(Type type)
    {
        if (!known.Add(type)) return;
        foreach (var part in type.GetGenericArguments()) Learn(part);
        if (type.GetElementType() is { } element) Learn(element);
        if (type.Namespace?.StartsWith(nameof(Quendrix), StringComparison.Ordinal) != true) return;
        if (type.IsEnum) words.UnionWith(Enum.GetNames(type).Select(name => $"{type}.{name} = {Enum.Parse(type, name):D}"));
        else
            foreach (var member in type.GetMembers(BindingFlags.Public | BindingFlags.Instance)) Learn(type, member);
    }

    private void Learn(Type owner, MemberInfo member)
    {
        var type = member switch { PropertyInfo property => property.PropertyType, FieldInfo field => field.FieldType, _ => null };
        if (type is null || member.IsDefined(typeof(JsonIgnoreAttribute))) return;
        words.Add($"{owner}.{member.Name}: {type}");
        Learn(type);
    }
}
