using Quendrix.Game.Tutorial.Guiding;

namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>The assistant says something. With an answer to press, that is waited for.</summary>
internal class ShowText : TutorialAction
{
    public string Text { get; init; } = "";

    public string? Answer { get; init; }

    /// <summary>Something else to say, which leads elsewhere.</summary>
    public string? OtherAnswer { get; init; }

    public string OtherEvent { get; init; } = "";

    public bool IsGlad { get; init; }

    protected virtual string Words => Localize(Text);

    protected override void OnEnter()
    {
        Guide.Say(Words, IsGlad, [.. FindAnswers()]);
        if (Answer is null) Finish();
    }

    private IEnumerable<Answer> FindAnswers()
    {
        if (Answer is not null) yield return new Answer(Localize(Answer), Finish);
        if (OtherAnswer is not null) yield return new Answer(Localize(OtherAnswer), () => Send(OtherEvent));
    }
}
