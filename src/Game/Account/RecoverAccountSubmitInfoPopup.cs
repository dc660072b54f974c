using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Account;

/// <summary>Brings a club from another device to this one.</summary>
public sealed class RecoverAccountSubmitInfoPopup : BasePopup
{
    private readonly InputField clubNameInput = new() { Name = "club_name", CharacterLimit = 30 };
    private readonly InputField managerNameInput = new() { Name = "manager_name", CharacterLimit = 30 };
    private readonly InputField recoveryWordInput = new() { Name = "recovery_word", CharacterLimit = 30, Placeholder = "abcd-efgh-ijkl" };
    private readonly (InputField Input, Field Field)[] fields;

    public RecoverAccountSubmitInfoPopup()
    {
        fields =
        [
            (clubNameInput, new Field(Localize("recovery_club"), clubNameInput)),
            (managerNameInput, new Field(Localize("recovery_manager"), managerNameInput)),
            (recoveryWordInput, new Field(Localize("recovery_word"), recoveryWordInput)),
        ];
        foreach (var (input, field) in fields) input.Changed.Add(_ => field.Problem = "");
        var user = UserManager.Instance;
        var leaves = user.IsLogin
            ? Localize("recover_leaves", user.ClubData!.Name, user.ClubData.ManagerName, AuthenticationManager.Instance.RecoveryWord)
            : "";
        Frame = new PopupFrame(Localize("recover_title"), width: 900)
        {
            Body =
            [
                new Label { Text = Localize("recover_how"), Style = Lettering.Body, Wraps = true },
                new Label { Text = leaves, Style = Lettering.Medium, Wraps = true, Active = user.IsLogin },
                .. fields.Select(static entry => entry.Field),
            ],
            Foot =
            [
                new TextButton(Localize("contact_us"), ContactUs) { Weight = ButtonWeight.Outlined }, new Gap(),
                new TextButton("Facebook", SignInWithFacebook) { Icon = "facebook", Weight = ButtonWeight.Outlined, Active = !user.IsLogin },
                new TextButton(Localize("recover"), Submit),
            ],
        };
    }

    /// <summary>Runs when the player leaves it without a club.</summary>
    public Action? Left { get; init; }

    private bool IsOwn => UserManager.Instance is { IsLogin: true, ClubData: { } club }
        && club.Name.Equals(clubNameInput.Text.Trim(), StringComparison.OrdinalIgnoreCase)
        && club.ManagerName.Equals(managerNameInput.Text.Trim(), StringComparison.OrdinalIgnoreCase);

    public override void Dismiss()
    {
        base.Dismiss();
        Left?.Invoke();
    }

    public override void Activate()
    {
        base.Activate();
        clubNameInput.Focus();
    }

    private void Submit()
    {
        foreach (var (input, field) in fields)
            field.Problem = input.Text.Trim().Length == 0 ? Localize("fill_in") : "";
        if (fields.Any(static entry => entry.Field.Problem.Length > 0)) return;
        if (IsOwn)
        {
            fields[0].Field.Problem = Localize("error_own_club");
            return;
        }
        AuthenticationManager.Instance.RecoverAccount(clubNameInput.Text.Trim(), managerNameInput.Text.Trim(), recoveryWordInput.Text,
            refused: error => fields[^1].Field.Problem = ServerError.Explain(error)).WithLoader();
    }

    private void SignInWithFacebook() => AuthenticationManager.Instance.AddFacebookToAccount(static _ => { });

    private void ContactUs() => SupportMail.Write(Localize("recover_title"), Localize("recover_mail"));
}
