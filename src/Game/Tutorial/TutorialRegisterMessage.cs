using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Account;
using Quendrix.Game.Core;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Strings;

namespace Quendrix.Game.Tutorial;

/// <summary>Asks the player what he wants to be called as a manager, and proposes a name.</summary>
public sealed class TutorialRegisterMessage : Column
{
    private const int LongestName = 30;

    private readonly string proposal = ManagerNameUtilsHelper.GetRandomGeneratedManagerName();
    private readonly InputField name = new() { CharacterLimit = LongestName, Clean = StringUtilHelper.RemoveSpecialCharacters };
    private readonly Field field;
    private readonly TextButton confirm;

    public TutorialRegisterMessage() : base(spacing: 32, horizontal: Align.Center)
    {
        // The assistant stands at the right.
        Place = Place.Center(float.NaN, float.NaN, x: -200);
        confirm = new TextButton(Localize("confirm"), Confirm);
        field = new Field(Localize("manager_name"), name) { Hint = Localize("name_letters") };
        name.Text = proposal;
        name.Changed.Add(Check);
        Children =
        [
            new Image { SpriteName = "logo", Width = 260, Height = 286 },
            new Card
            {
                Width = 760, Title = Localize("welcome_manager"),
                Body =
                [
                    new Column(24, new Insets(28, 32))
                    {
                        Children = [new Label { Text = Localize("club_awaits"), Style = Lettering.Body, Wraps = true }, field],
                    },
                ],
                Foot =
                [
                    new TextButton(Localize("have_club"), Recover) { Weight = ButtonWeight.Outlined },
                    new TextButton(Localize("have_invitation"), EnterInvitation) { Weight = ButtonWeight.Outlined }, new Gap(), confirm,
                ],
            },
        ];
    }

    /// <summary>Whoever types replaces the proposal, and Enter takes it.</summary>
    protected override void OnStarted()
    {
        var tutorial = TutorialManager.Instance;
        (tutorial.isNameTouched, tutorial.banClubNameCountHappenedCount) = (false, 0);
        Stage!.Keyboard.FocusByKeys(name);
    }

    private static void EnterInvitation() => UIManager.inst!.Show(new EnterInvitationPopup());

    private static void Recover() => UIManager.inst!.Show(new RecoverAccountSubmitInfoPopup());

    private void Check(string text)
    {
        TutorialManager.Instance.isNameTouched = true;
        confirm.Interactable = text.Trim().Length > 0;
        if (confirm.Interactable) field.Problem = "";
    }

    private void Confirm()
    {
        if (ProhibitedWordManager.Instance.Words.Forbids(name.Text)) Refuse();
        else Register();
    }

    private void Refuse()
    {
        name.Text = "";
        field.Problem = Localize("notice_name_prohibited_word");
        TutorialManager.Instance.banClubNameCountHappenedCount++;
        AnalyticManager.Instance.Report(AnalyticEventID.Tutorial2_Register_Fail_BanName);
        Stage!.Keyboard.FocusByKeys(name);
    }

    private void Register()
    {
        confirm.Interactable = false;
        var tutorial = TutorialManager.Instance;
        tutorial.selectedManagerName = name.Text.Trim();
        tutorial.isNameChanged = tutorial.selectedManagerName != proposal;
        AnalyticManager.Instance.BeginStep(AnalyticEventID.First_10_ReachRegisterPage);
        LoadSceneManager.LoadScene(LoadSceneManager.REGISTER);
    }
}
