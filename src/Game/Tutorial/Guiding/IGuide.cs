namespace Quendrix.Game.Tutorial.Guiding;

/// <summary>The assistant, as scripts see her: she says something, and shows what she means.</summary>
internal interface IGuide
{
    /// <param name="answers">The buttons in her bubble. Enter presses the first.</param>
    void Say(string words, bool isGlad = false, params Answer[] answers);

    /// <summary>Those that can't be seen yet are lit as soon as they can.</summary>
    void Light(Spotlight light);
}
