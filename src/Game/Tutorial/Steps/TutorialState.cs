using Newtonsoft.Json.Linq;

namespace Quendrix.Game.Tutorial.Steps;

/// <summary>One step: what happens in it, and which event leads to which next step. "finished" is the one when all has happened.</summary>
internal sealed record TutorialState(IReadOnlyList<JObject> Do, IReadOnlyDictionary<string, string> On);
