namespace Quendrix.Engine.Widgets;

/// <summary>Toggles of which at most one is on. Once one was chosen there always is one, unless it <see cref="AllowsNone"/>.</summary>
public sealed class ToggleGroup
{
    private readonly List<Toggle> toggles = [];

    /// <summary>The chosen one can be switched off again.</summary>
    public bool AllowsNone { get; set; }

    public IReadOnlyList<Toggle> Toggles => toggles;

    public Toggle? Chosen => toggles.Find(static toggle => toggle.IsOn);

    internal void Join(Toggle toggle)
    {
        if (toggle.IsOn) Chosen?.Switch(false);
        toggles.Add(toggle);
    }

    internal void Leave(Toggle toggle) => toggles.Remove(toggle);
}
