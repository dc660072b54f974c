using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Account.Older;

/// <summary>Three steps: language and how to sign in, the manager's name, and where his club is at home.</summary>
public sealed class RegisterPanel : RegisterForm
{
    public RegisterPanel()
    {
        var languages = new DropDown { Options = [.. LocalizationManager.LanguageList.Select(static language => new DropDownOption(language.Value.Name))] };
        languages.SetSilently(LocalizationManager.LanguageList.IndexOf(LocalizationManager.Instance.CurrentLangID));
        languages.Changed.Add(Translate);
        IsHelpful = true;
        SetPages(
            new Column(20)
            {
                Children =
                [
                    languages, MakeGuestButton(), MakeFacebookButton(),
                    new TextButton(Localize("recover_title"), RecoverAccount) { Weight = ButtonWeight.Outlined },
                ],
            },
            new Column(20) { Children = [new Label { Text = Localize("register_who"), Style = Lettering.Heading, Wraps = true }, Fields.Manager] },
            new Column(20) { Children = [Fields.Club, Fields.Country, Fields.City] });
        Fields.ProposeCountry();
    }

    /// <summary>All of it is made anew in the other language; what was entered stays.</summary>
    private void Translate(int chosen)
    {
        LocalizationManager.Instance.SetLanguage(LocalizationManager.LanguageList.GetAt(chosen).Key);
        var translated = new RegisterPanel();
        translated.Fields.TakeOver(Fields);
        UIManager.inst!.Show(translated);
        Deactivate();
    }

    private static void RecoverAccount() => UIManager.inst!.Show(new RecoverAccountSubmitInfoPopup());
}
