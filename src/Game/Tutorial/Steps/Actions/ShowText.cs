namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>The assistant says something. With an answer to press, that is waited for.</summary>
internal class ShowText : TutorialAction
{
    public string Text { get; init; } = "";

    public string? Answer { get; init; }

    public bool IsGlad { get; init; }

    protected virtual string Words => Localize(Text);

    public override void OnExit() => Guide.Answered = null;

    protected override void OnEnter()
    {
        Guide.Say(Words, Answer is null ? null : Localize(Answer), IsGlad);
        if (Answer is null) Finish();
        else Guide.Answered = Finish;
    }
}
