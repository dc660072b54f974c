using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Account;
using Quendrix.Game.Startup;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Tutorial;

/// <summary>Asks the player what he wants to be called as a manager.</summary>
public sealed class TutorialRegisterMessage : Card
{
    private readonly InputField name = new() { CharacterLimit = 15, Text = ManagerNameUtilsHelper.GetRandomGeneratedManagerName() };

    public TutorialRegisterMessage()
    {
        Place = Place.Center(760, float.NaN);
        Title = Localize("welcome_manager");
        Body = [new Column(20, new Insets(28, 36)) { Children = [new Field(Localize("manager_name"), name)] }];
        Foot = [new Element { Grow = 1 }, new TextButton(Localize("confirm"), Confirm)];
    }

    private void Confirm()
    {
        TutorialManager.Instance.selectedManagerName = name.Text;
        LoadSceneManager.LoadScene(LoadSceneManager.REGISTER);
    }
}
