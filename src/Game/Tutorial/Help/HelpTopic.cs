using Quendrix.Engine.Layout;
using Quendrix.Game.Tutorial.Steps;

namespace Quendrix.Game.Tutorial.Help;

/// <summary>What the assistant says where something is first seen.</summary>
/// <param name="At">The name or kind of what has to be on the screen: a page, a part of one, or a popup.</param>
/// <param name="Rest">For how many seconds the player has to have done nothing before: first he looks around himself.</param>
/// <param name="LeadsAway">To another page. It waits while the player watches a match or has begun something on his page.</param>
/// <param name="IsOnlyAsked">Nobody hears it unasked.</param>
internal sealed record HelpTopic(string At, OrderedDictionary<string, TutorialState> Steps, float Rest = 0.7f, bool LeadsAway = false, bool IsOnlyAsked = false)
{
    public bool IsAbout(Element element) => element.Name == At || element.GetType().Name == At;
}
