using System.Reflection;

namespace Quendrix.Game.Ui.Pages;

/// <summary>All pages that there are, by their keys: the classes with a <see cref="PageAttribute"/>.</summary>
public static class BuiltPages
{
    private static readonly Dictionary<string, Type> Types = typeof(BuiltPages).Assembly.GetTypes()
        .Where(static type => type.IsDefined(typeof(PageAttribute)))
        .ToDictionary(static type => type.GetCustomAttribute<PageAttribute>()!.Key);

    public static bool Has(string key) => Types.ContainsKey(key);

    public static BaseContentCanvas Create(string key) => (BaseContentCanvas)Activator.CreateInstance(Types[key])!;
}
