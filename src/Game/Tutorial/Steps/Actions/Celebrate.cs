using Quendrix.Game.Ui;

namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>It rains paper.</summary>
internal sealed class Celebrate : TutorialAction
{
    protected override void OnEnter()
    {
        Guide.Celebrate();
        SoundManager.Instance.Play("congrat");
        Finish();
    }
}
