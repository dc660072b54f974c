using System.Runtime.CompilerServices;
using Quendrix.Engine.Layout;

namespace Quendrix.Harness;

public abstract partial class PlayedWindow
{
    /// <summary>Game seconds for which a person looks for something before giving up. What an answer takes isn't counted.</summary>
    private const float Patience = 3;

    /// <summary>
    /// Game seconds until a wait is given up. Where an answer is under way they take as long as real ones, or longer on a busy
    /// machine; without any they pass in a moment.
    /// </summary>
    private const float LongestWait = 120;

    /// <summary>Everything that can be read now, line by line, to print while writing a test.</summary>
    public string Reading => Sight.Describe();

    private Sight Sight => field ??= new Sight(Stage);

    /// <summary>The text, or a part of one, can be read now.</summary>
    public bool Shows(string text) => Sight.Texts.Any(element => Sight.TextOf(element).Contains(text, StringComparison.Ordinal));

    /// <summary>An element of this type can be seen now.</summary>
    public bool Shows<T>() where T : class => Sight.Elements.OfType<T>().Any();

    /// <summary>The element with a text or name, or the one of this type around or below it, as the button around its text.</summary>
    /// <param name="within">The name of an element around it, where there are several.</param>
    public T Find<T>(string textOrName, string? within = null) where T : Element =>
        (T)Choose(textOrName, within, "be found", static element =>
            element.Nearest<T>() is { } around ? new Aim(element, around)
            : element.First<T>(includeHidden: false) is { } below ? new Aim(element, below)
            : new Aim(element, element, $"it is no {typeof(T).Name}")).Meant;

    /// <summary>The only element of this type that can be seen.</summary>
    public T Find<T>() where T : Element
    {
        WaitBriefly(() => Sight.Elements.OfType<T>().Count() == 1);
        var found = Sight.Elements.OfType<T>().ToArray();
        return found.Length == 1
            ? found[0]
            : throw new PlayException($"There are {found.Length} of {typeof(T).Name}.{List(found.Select(Sight.Describe))}\n{Reading}");
    }

    /// <summary>Steps frames until something holds, also when it comes from outside the game.</summary>
    public void WaitUntil(Func<bool> holds, [CallerArgumentExpression(nameof(holds))] string what = "")
    {
        for (var end = Stage.GameSeconds + LongestWait; !holds(); Rest())
        {
            if (Stage.GameSeconds > end) throw new PlayException($"Waited in vain for: {what}\n{Reading}");
            Frame();
        }
    }

    /// <summary>Waits until a text can be read.</summary>
    public void WaitFor(string text) => WaitUntil(() => Shows(text), $"\"{text}\"");

    private void WaitBriefly(Func<bool> holds)
    {
        var (start, waited) = (Stage.GameSeconds, 0d);
        while (!holds() && waited < Patience && Stage.GameSeconds < start + LongestWait)
        {
            var before = Stage.GameSeconds;
            Frame();
            if (!AwaitsAnswer) waited += Stage.GameSeconds - before;
        }
    }

    /// <summary>Waits until exactly one thing can be meant, or says what speaks against it.</summary>
    private Aim Choose(string what, string? within, string action, Func<Element, Aim> consider)
    {
        Aim[] aims = [];
        WaitBriefly(() => (aims = Consider(what, within, consider)) is [{ Obstacle: null }]);
        return aims switch
        {
            [] => throw new PlayException(
                $"There is no \"{what}\" to be seen{(within is null ? "" : $" within {within}")}.{List(Sight.Unseen(what))}\n{Reading}"),
            [{ Obstacle: null } only] => only,
            [{ Obstacle: { } obstacle } only] => throw new PlayException($"{Sight.Describe(only.Shown)} can't {action}: {obstacle}."),
            [{ Obstacle: null }, ..] => throw new PlayException(
                $"\"{what}\" can mean {aims.Length} things; say which with its name or \"within\":"
                + List(aims.Select(aim => Sight.Describe(aim.Meant)))),
            _ => throw new PlayException(
                $"None of these can {action}:{List(aims.Select(aim => $"{Sight.Describe(aim.Shown)}: {aim.Obstacle}"))}"),
        };
    }

    private Aim Check(Element element, string action, Func<Element, Aim> consider)
    {
        WaitBriefly(() => consider(element).Obstacle is null);
        var aim = consider(element);
        if (aim.Obstacle is null) return aim;
        throw new PlayException($"{Sight.Describe(element)} can't {action}: {aim.Obstacle}.\n{Reading}");
    }

    private Aim[] Consider(string what, string? within, Func<Element, Aim> consider)
    {
        Aim[] hopeless = [];
        foreach (var meaning in Sight.Meanings(what, within))
        {
            var aims = meaning.Select(consider).DistinctBy(static aim => aim.Meant).ToArray();
            var free = aims.Where(static aim => aim.Obstacle is null).ToArray();
            if (free.Length > 0) return free;
            if (hopeless.Length == 0) hopeless = aims;
        }
        return hopeless;
    }

    private static string List(IEnumerable<string> lines) => string.Concat(lines.Select(static line => $"\n  - {line}"));
}
