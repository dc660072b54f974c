using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Quendrix.Engine;

namespace Quendrix.Game.Tutorial.Steps;

/// <summary>The steps by their names. The first is where it begins; "any" has the events that count in all of them.</summary>
internal sealed class TutorialScript(IReadOnlyDictionary<string, TutorialState> states)
{
    private static readonly Dictionary<string, Type> Actions = typeof(TutorialAction).Assembly.GetTypes()
        .Where(static type => type.IsSubclassOf(typeof(TutorialAction))).ToDictionary(static type => type.Name);

    public string First { get; } = states.Keys.First(static name => name != "any");

    public static TutorialScript Read(string asset) => Parse(Stage.Current.Services.Assets.ReadText(asset));

    public static TutorialScript Parse(string text) => new(JsonConvert.DeserializeObject<OrderedDictionary<string, TutorialState>>(text)!);

    /// <summary>New ones for each visit, so that none knows of an earlier one.</summary>
    public TutorialAction[] MakeActions(string state) => [.. (states[state].Do ?? []).Select(Make)];

    /// <summary>Null: the event means nothing there.</summary>
    public string? Next(string state, string happened) =>
        states[state].On?.GetValueOrDefault(happened) ?? states.GetValueOrDefault("any")?.On.GetValueOrDefault(happened);

    private static TutorialAction Make(JObject data)
    {
        var name = (string?)data["action"] ?? "";
        if (!Actions.TryGetValue(name, out var type)) throw new FormatException($"There is no action \"{name}\".");
        return (TutorialAction)data.ToObject(type)!;
    }
}
