using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Training;

/// <summary>A part of the training page that takes the place of the main one. It is made for one visit.</summary>
public abstract class TrainingSubPage : Element
{
    private readonly Transition leave;

    /// <param name="leave">How the main part comes back.</param>
    private protected TrainingSubPage(string title, Transition leave)
    {
        this.leave = leave;
        Add(new BarLine(title) { Back = GoBack });
    }

    protected TrainingPage Page => Nearest<TrainingPage>()!;

    protected virtual void GoBack() => Page.GotoMainPage(leave);
}
