namespace Quendrix.Game.Tutorial.Guiding;

/// <summary>The assistant, as scripts see her: she says something, and shows what she means.</summary>
internal interface IGuide
{
    /// <summary>The button in her bubble was pressed.</summary>
    Action? Answered { get; set; }

    /// <param name="answer">What stands on the bubble's button; null: it has none.</param>
    void Say(string words, string? answer = null, bool isGlad = false);

    /// <summary>Those that can't be seen yet are lit as soon as they can.</summary>
    void Light(Spotlight light);

    void Celebrate();
}
