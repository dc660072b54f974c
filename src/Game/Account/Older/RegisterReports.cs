using Quendrix.Engine;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Game.Services;
using static Quendrix.Game.Services.AnalyticEventID;

namespace Quendrix.Game.Account.Older;

/// <summary>Follows a new manager through the registration, to see what keeps him from his club.</summary>
internal sealed class RegisterReports : Node, IPauseAware, IQuitAware
{
    private readonly RegisterFields fields;
    private readonly List<RegisterFailure> failures = [];
    private readonly HashSet<LatestInteraction> edited = [];
    private LatestInteraction latest;
    private string? lastFailReason;
    private bool isFacebook;
    private bool isSigningIn;
    private bool isDescribing;
    private bool hasDescribed;

    public RegisterReports(RegisterFields fields)
    {
        this.fields = fields;
        Follow(fields.ManagerName, LatestInteraction.SelectManagerName);
        Follow(fields.ClubName, LatestInteraction.SelectClubName);
        fields.CountryChoice.Closed.Add(hasChosen =>
        {
            latest = LatestInteraction.SelectCountry;
            if (hasChosen) edited.Add(latest);
            else Fail(RegisterFailure.Country);
        });
        fields.Failed = Fail;
    }

    private static (string, object?) LoginFB => ("loginFB", FacebookHelper.Instance.IsLoggedIn);

    private (string, object?) HasEnteredRegister => ("hasEnteredRegister", hasDescribed);

    private (string, object?) HasManagerName => ("hasEditManagerName", edited.Contains(LatestInteraction.SelectManagerName));

    private (string, object?) HasClubName => ("hasEditClubName", edited.Contains(LatestInteraction.SelectClubName));

    private (string, object?) HasCountry => ("hasSelectCountry", edited.Contains(LatestInteraction.SelectCountry));

    private (string, object?) FailCount => ("registerFailCount", failures.Count - Count(RegisterFailure.Country));

    private (string, object?) DupNameCount => ("dupNameCount", Count(RegisterFailure.DupName));

    private (string, object?) BanNameCount => ("banNameCount", Count(RegisterFailure.BanName));

    private (string, object?) CountryCount => ("selectCountryFailCount", Count(RegisterFailure.Country));

    private (string, object?) LastFailReason => ("lastFailReason", lastFailReason);

    private AnalyticEventID CountryFail => Count(RegisterFailure.Country) switch
    {
        1 => Tutorial2_Register_SelectCountryFail1,
        2 => Tutorial2_Register_SelectCountryFail2,
        _ => Tutorial2_Register_SelectCountryFail3P,
    };

    /// <summary>Each kind has its place, as in "DupName::Country:".</summary>
    private (string, object?) FailReason =>
        ("failReason", string.Join(':', Enum.GetValues<RegisterFailure>().Select(kind => failures.Contains(kind) ? $"{kind}" : "")));

    /// <summary>The first page asks how to sign in, the second one about the club.</summary>
    public void ReachPage(bool isSecond)
    {
        (isDescribing, isSigningIn) = (isSecond, false);
        hasDescribed |= isSecond;
        var (key, reached) = isSecond ? ("ReachedPage2", Tutorial2_Register_ReachPage2) : ("ReachedPage1", Tutorial2_Register_ReachPage1);
        var preferences = Stage.Current.Services.Preferences;
        Report(reached, ("isFirstTime", !preferences.Has(key)));
        preferences.Set(key, "true");
    }

    public void BeginFacebook() => isSigningIn = true;

    public void SignIn(bool withFacebook)
    {
        isFacebook = withFacebook;
        Report(withFacebook ? Tutorial2_Register_LoginFB : Tutorial2_Register_LoginGuest);
    }

    public void GoBack() => Report(isFacebook ? Tutorial2_Register_BackAfterLoginFB : Tutorial2_Register_BackAfterLoginGuest);

    public void Submit() => latest = LatestInteraction.Register;

    public void Fail(RegisterFailure failure)
    {
        failures.Add(failure);
        (var happened, lastFailReason) = failure switch
        {
            RegisterFailure.DupName => (Tutorial2_Register_Fail_DupName, "RedundantClubName"),
            RegisterFailure.BanName => (Tutorial2_Register_Fail_BanName, "BanName"),
            RegisterFailure.Other => (Tutorial2_Register_Fail_Others, "BackendFail"),
            _ => (CountryFail, lastFailReason),
        };
        Report(happened);
    }

    public void Complete()
    {
        if (failures.Distinct().Count() > 1) Report(Tutorial2_Register_Complete_MultipleFail, FailReason);
        else Report(failures.Count == 0 ? Tutorial2_Register_Complete_Clean : failures[0] switch
        {
            RegisterFailure.DupName => Tutorial2_Register_Complete_AfterDupName,
            RegisterFailure.BanName => Tutorial2_Register_Complete_AfterBanName,
            RegisterFailure.Country => Tutorial2_Register_Complete_CountryFail,
            _ => Tutorial2_Register_Complete_AfterAnyFail,
        });
    }

    public void PauseChanged(bool paused)
    {
        if (!paused) return;
        if (fields.CountryChoice.IsOpen)
        {
            latest = LatestInteraction.SelectCountry;
            Fail(RegisterFailure.Country);
        }
        if (isDescribing) SendNewTutorialFlowPauseCheckPoint();
        else if (!isSigningIn) Report(Tutorial2_Register_PauseInMainRegister, FailCount, LoginFB, HasEnteredRegister);
        if (failures.Count > 0) Report(Tutorial2_Register_PauseWithFail, FailReason);
    }

    public void Quitting()
    {
        if (isSigningIn) Report(Tutorial2_Register_PauseDuringFBLogin, FailCount, HasEnteredRegister);
    }

    private static void Report(AnalyticEventID happened, params ReadOnlySpan<(string, object?)> values) =>
        AnalyticManager.Instance.Report(happened, values);

    private void Follow(InputField input, LatestInteraction interaction)
    {
        input.EditStarted.Add(() => latest = interaction);
        input.EditEnded.Add(_ => edited.Add(interaction));
    }

    private void SendNewTutorialFlowPauseCheckPoint()
    {
        switch (latest)
        {
            case LatestInteraction.None:
                Report(Tutorial2_Register_PauseWithoutAction, LoginFB);
                break;
            case LatestInteraction.SelectClubName:
                Report(Tutorial2_Register_PauseEditClubName, FailCount, LoginFB, HasManagerName, HasCountry, DupNameCount, BanNameCount);
                break;
            case LatestInteraction.SelectManagerName:
                Report(Tutorial2_Register_PauseEditManagerName, FailCount, LoginFB, HasClubName, HasCountry, DupNameCount, BanNameCount);
                break;
            case LatestInteraction.SelectCountry:
                Report(Tutorial2_Register_PauseSelectCountry, FailCount, LoginFB, HasClubName, HasManagerName, DupNameCount, BanNameCount, CountryCount);
                break;
            case LatestInteraction.Register:
                Report(Tutorial2_Register_PauseAfterRegFail, FailCount, LastFailReason, DupNameCount, BanNameCount, CountryCount);
                break;
        }
    }

    private int Count(RegisterFailure kind) => failures.Count(failure => failure == kind);
}
