using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Social.Mentors;

/// <summary>Shows the code with which somebody becomes the manager's trainee when he first starts the game.</summary>
public sealed class InvitationPopup : BasePopup
{
    public InvitationPopup()
    {
        var code = UserManager.Instance.ClubData!.ID.ToString();
        Frame = new PopupFrame(Localize("invite_trainee"), width: 900)
        {
            Body =
            [
                new Label { Text = Localize("invitation_use"), Style = Lettering.Body, Wraps = true },
                new Panel
                {
                    Fill = Surface.Selected, Radius = 20, Height = 92, Flow = new RowFlow { Horizontal = Align.Center },
                    Children = [new Label { Text = code, Style = Lettering.Heading with { Color = Ink.Green }, SmallestSize = Lettering.Smallest }],
                },
            ],
            Foot = [new Gap(), new TextButton(Localize("copy_code"), () => Copy(code)) { Icon = "copy" }],
        };
    }

    private void Copy(string code)
    {
        Stage!.Services.Desktop.ClipboardText = code;
        UIManager.inst!.ShowNotification(Localize("code_copied"));
        Dismiss();
    }
}
