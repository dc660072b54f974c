using Quendrix.Engine;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Carrying;
using Quendrix.Model.Squad;
using Quendrix.Model.Squad.Moves;

namespace Quendrix.Game.Tutorial.Guiding;

/// <summary>
/// Something on the screen that a script speaks of: by its name or kind, as "text:KEY" by what stands on a button, or as "bench:ROLE" by
/// the player who sits there. It is looked up anew when pages were made anew.
/// </summary>
internal sealed class Target(string name)
{
    private Element? found;

    /// <summary>Null while it can't be seen.</summary>
    public Element? Element => found.OrNull() is { IsShown: true } known && Fits(known) ? known : found = Find();

    private static IEnumerable<Element> Shown => Stage.Current.Nodes(includeHidden: false).OfType<Element>()
        .Where(static element => element.IsShown && element.Nearest<IGuide>() is null);

    public static Element[] FindShown(IEnumerable<Target> targets) =>
        [.. targets.Select(static target => target.Element).OfType<Element>()];

    /// <summary>None while one of them can't be seen.</summary>
    public static Element[] FindAll(IReadOnlyCollection<Target> targets) =>
        FindShown(targets) is var shown && shown.Length == targets.Count ? shown : [];

    private Element? Find() => name.Split(':') switch
    {
        ["text", var key] => FindButton(Localize(key)),
        ["bench", _] => Shown.OfType<CarrySpot>().FirstOrDefault(Fits),
        _ => Shown.FirstOrDefault(element => element.Name == name || element.GetType().Name == name),
    };

    private static Control? FindButton(string text) => Shown.OfType<IShowsText>().Where(label => label.ShownText == text)
        .Select(static label => ((Element)label).Nearest<Control>()).FirstOrDefault(static button => button is { AcceptsInput: true });

    /// <summary>Rows of lists show somebody else after a while.</summary>
    private bool Fits(Element element) =>
        !name.StartsWith("bench:", StringComparison.Ordinal) || element is CarrySpot { Spot: SquadSpot.Bench { Role: var role } }
            && role == Enum.Parse<SquadRole>(name[6..]);
}
