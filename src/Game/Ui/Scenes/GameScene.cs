using Quendrix.Engine.Input;
using Quendrix.Engine.Scenes;
using Quendrix.Game.Ui.Hints;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Ui.Scenes;

/// <summary>What all scenes of the game have: a ground, popups, and a question before the player leaves.</summary>
public abstract class GameScene : Scene
{
    protected GameScene()
    {
        Add(new PageGround());
        Add(new UIManager());
        Add(new HintBubble());
    }

    protected static LoadingAssetPopup LoadingScreen => LoadingAssetPopup.Instance;

    protected override void OnShown() => Stage!.Keyboard.Unclaimed += KeyPressed;

    protected override void OnHidden() => Stage!.Keyboard.Unclaimed -= KeyPressed;

    /// <summary>A key that nothing on the screen wanted. The loading screen would cover the question, and be gone before the answer.</summary>
    protected virtual void KeyPressed(KeyPress press)
    {
        if (press.Key != Key.Escape || NetworkErrorPopup.IsShowing || LoadingAssetPopup.IsShowing || UIManager.inst!.DismissTopPopup()) return;
        UIManager.inst.Show(new QuitConfirmationPopup());
    }
}
