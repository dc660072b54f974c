using Quendrix.Engine.Text;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Account;

/// <summary>Takes the code that another manager has sent. The registration then makes him the newcomer's mentor.</summary>
public sealed class EnterInvitationPopup : BasePopup
{
    private const int LongestCode = 60;

    private readonly InputField code = new() { Name = "invitation_code", CharacterLimit = LongestCode };
    private readonly Field field;

    public EnterInvitationPopup() => Frame = new PopupFrame(Localize("have_invitation"), width: 900)
    {
        Body = [field = new Field(Localize("invitation_code"), code)],
        Foot = [new Gap(), new TextButton(Localize("confirm"), Remember)],
    };

    public override void Activate()
    {
        base.Activate();
        code.Focus();
    }

    private void Remember()
    {
        if (!Guid.TryParse(code.Text.Trim(), out var mentor))
        {
            field.Problem = Localize("invitation_code_wrong");
            return;
        }
        NetworkController.Instance.FindMentor(mentor).WithLoader()
            .Otherwise(error => field.Problem = ServerError.Explain(error))
            .Then(reply =>
            {
                Stage!.Services.Preferences.Set(Invitation.mentorClubIDKey, mentor.ToString());
                UIManager.inst!.ShowNotification(Localize("invitation_accepted", reply.ManagerName));
                Dismiss();
            });
    }
}
