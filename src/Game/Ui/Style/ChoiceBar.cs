using Quendrix.Engine.Drawing;
using Quendrix.Engine.Input;
using Quendrix.Engine.Widgets;

namespace Quendrix.Game.Ui.Style;

/// <summary>Names side by side, of which one is chosen.</summary>
public abstract class ChoiceBar : Panel, IKeyHandler
{
    private readonly ToggleGroup group = new();

    protected ChoiceBar(params IEnumerable<string> names)
    {
        foreach (var name in names) Append(name);
    }

    /// <summary>Told each change with the new index, also one made by code.</summary>
    public Handlers<Action<int>> Changed { get; } = [];

    /// <summary>What it sounds like to choose.</summary>
    public string Sound
    {
        init
        {
            foreach (var choice in Choices) choice.Sound = value;
        }
    }

    public IReadOnlyList<Choice> Choices => [.. Children.OfType<Choice>()];

    /// <summary>-1 while none is, as when results of a search are shown instead.</summary>
    public int Chosen
    {
        get => Choices.ToList().FindIndex(static choice => choice.IsOn);
        set
        {
            if (value >= 0) Choices[value].IsOn = true;
            else ChooseNone();
        }
    }

    /// <summary>Chooses without telling anybody.</summary>
    public void SetSilently(int index) => Choices[index].SetSilently(true);

    /// <summary>
    /// Takes a choice out of the bar or brings it back. Instead of a chosen one that goes, the first that is left is chosen.
    /// </summary>
    public void SetOpen(int index, bool isOpen)
    {
        Choices[index].Active = isOpen;
        if (!isOpen && Chosen == index) Chosen = Choices.ToList().FindIndex(static choice => choice.Active);
    }

    /// <summary>Left and right choose the neighbour of the one with the focus.</summary>
    public bool KeyPressed(KeyPress press)
    {
        var step = press.Key switch { Key.Left => -1, Key.Right => 1, _ => 0 };
        var open = Choices.Where(static choice => choice.Active && choice.AcceptsInput).ToList();
        if (step == 0 || open.ElementAtOrDefault(open.FindIndex(choice => choice == Stage!.Keyboard.Focused) + step) is not { } next)
            return step != 0;
        next.IsOn = true;
        Stage!.Keyboard.FocusByKeys(next);
        return true;
    }

    protected abstract Choice Create(string name);

    private void Append(string name)
    {
        var (index, choice) = (Choices.Count, Add(Create(name)));
        choice.Group = group;
        if (index == 0) choice.SetSilently(true);
        choice.Changed.Add(isOn =>
        {
            if (isOn) Tell(index);
        });
    }

    private void ChooseNone()
    {
        if (group.Chosen is not { } last) return;
        group.AllowsNone = true;
        last.SetSilently(false);
        group.AllowsNone = false;
        Tell(-1);
    }

    private void Tell(int index) => Changed.Tell(this, handler => handler(index));
}
