using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Account.Older;

/// <summary>Founds a club in a few steps. The first says how to sign in, the last founds it.</summary>
public abstract class RegisterForm : BasePopup
{
    private readonly Column steps = new();
    private readonly TextButton backButton;
    private readonly TextButton nextButton;
    private IReadOnlyList<Element> pages = [];
    private int currentPage;

    private protected RegisterForm()
    {
        backButton = new TextButton(Localize("back"), GoBack) { Weight = ButtonWeight.Outlined };
        nextButton = new TextButton(Localize("next"), GoOn);
        Fields.Changed = Validate;
        AnalyticManager.Instance.ReportRegisterPage();
        Frame = new PopupFrame(Localize("register_title"), width: 900) { Body = [steps], Foot = [backButton, new Gap(), nextButton] };
    }

    private protected RegisterFields Fields { get; } = new();

    /// <summary>Null where nobody asks how it went.</summary>
    private protected RegisterReports? Reports { get; init; }

    /// <summary>What is empty is marked, and whoever has signed in can sign out again before he tells his name.</summary>
    private protected bool IsHelpful { get; init; }

    private bool IsLastPage => currentPage == pages.Count - 1;

    private bool SignsOut => IsHelpful && currentPage == 1 && FacebookHelper.Instance.IsLoggedIn;

    private protected void SetPages(params IReadOnlyList<Element> pages)
    {
        this.pages = pages;
        foreach (var page in pages) steps.Add(page);
        SetPage(0);
    }

    private protected TextButton MakeGuestButton() => new(Localize("play_as_guest"), () => Enter(withFacebook: false)) { Name = "guest" };

    private protected TextButton MakeFacebookButton() =>
        new("Facebook", SignInWithFacebook) { Icon = "facebook", Weight = ButtonWeight.Outlined };

    /// <summary>Whoever has connected a club comes to that one.</summary>
    private void SignInWithFacebook()
    {
        Reports?.BeginFacebook();
        AuthenticationManager.Instance.AddFacebookToAccount(isConnected =>
        {
            if (isConnected) Enter(withFacebook: true);
            else Reports?.ReachPage(isSecond: false);
        }, newcomer: () => Enter(withFacebook: true));
    }

    private void Enter(bool withFacebook)
    {
        if (withFacebook) Fields.ManagerName.Text = FacebookHelper.Instance.Person!.FirstName;
        Reports?.SignIn(withFacebook);
        SetPage(currentPage + 1);
    }

    private void GoBack()
    {
        if (SignsOut)
        {
            AuthenticationManager.Instance.LogoutFromFacebook();
            return;
        }
        Reports?.GoBack();
        SetPage(currentPage - 1);
    }

    private void SetPage(int page)
    {
        currentPage = page;
        Reports?.ReachPage(isSecond: page > 0);
        foreach (var (index, element) in pages.Index()) element.Active = index == page;
        backButton.Active = nextButton.Active = page > 0;
        Frame.HasFoot = page > 0;
        backButton.Text = Localize(SignsOut ? "option_logout" : "back");
        nextButton.Text = Localize(IsLastPage ? "register" : "next");
        Validate();
    }

    private void Validate()
    {
        if (IsHelpful) Fields.MarkEmpty();
        nextButton.Interactable = IsLastPage ? Fields.IsComplete : Fields.HasManagerName;
    }

    private void GoOn()
    {
        Reports?.Submit();
        if (IsLastPage) Fields.ProcessIsClubNameExist(Register);
        else SetPage(currentPage + 1);
    }

    /// <summary>A device has one club. A manager who has one already is told so, and keeps it.</summary>
    private void Register()
    {
        if (UserManager.Instance.IsLogin)
            UIManager.inst!.Show(new MessagePopup(Localize("register_title"), Localize("register_has_club", UserManager.Instance.ClubData!.Name)));
        else AuthenticationManager.Instance.Register(Fields.Data)
            .Otherwise(error =>
            {
                Reports?.Fail(RegisterFailure.Other);
                ServerError.Tell(error);
            })
            .Then(_ => Reports?.Complete());
    }
}
