using Quendrix.Engine.Drawing;
using Quendrix.Engine.Widgets;

namespace Quendrix.Game.Ui.Style;

/// <summary>Names side by side, of which one is chosen.</summary>
public abstract class ChoiceBar : Panel
{
    private readonly ToggleGroup group = new();

    protected ChoiceBar(params IEnumerable<string> names)
    {
        foreach (var name in names) Append(name);
    }

    /// <summary>Told each change with the new index, also one made by code.</summary>
    public Handlers<Action<int>> Changed { get; } = [];

    public IReadOnlyList<Choice> Choices => [.. Children.OfType<Choice>()];

    public int Chosen
    {
        get => Choices.ToList().FindIndex(static choice => choice.IsOn);
        set => Choices[value].IsOn = true;
    }

    /// <summary>Chooses without telling anybody.</summary>
    public void SetSilently(int index) => Choices[index].SetSilently(true);

    protected abstract Choice Create(string name);

    private void Append(string name)
    {
        var (index, choice) = (Choices.Count, Add(Create(name)));
        choice.Group = group;
        if (index == 0) choice.SetSilently(true);
        choice.Changed.Add(isOn =>
        {
            if (isOn) Changed.Tell(this, handler => handler(index));
        });
    }
}
