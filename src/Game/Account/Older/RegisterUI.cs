using Quendrix.Engine.Layout;

namespace Quendrix.Game.Account.Older;

/// <summary>Two steps: how to sign in, and everything about the club at once.</summary>
public sealed class RegisterUI : RegisterForm
{
    public RegisterUI()
    {
        Reports = Add(new RegisterReports(Fields));
        SetPages(
            new Column(20) { Children = [MakeGuestButton(), MakeFacebookButton()] },
            new Column(20) { Children = [Fields.Manager, Fields.Club, Fields.Country] });
    }
}
