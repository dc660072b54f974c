/*
 * Maps names to functions that make elements. Popups go by the name of their class, so renaming
 * one changes the name that callers must pass; pages go by the keys given here. Create looks the
 * name up, makes the element and names it.
 */
using Quendrix.Engine;
using Quendrix.Engine.Layout;
using Quendrix.Game.Account;
using Quendrix.Game.Home;
using Quendrix.Game.Home.Settings;
using Quendrix.Game.Rewards;
using Quendrix.Game.Squad;
using Quendrix.Game.Startup;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;

namespace Quendrix.Game.Ui;

/// <summary>Makes pages and popups by their logical names.</summary>
public static class Templates
{
    /// <summary>
    /// A name that occurs twice makes this constructor throw, and the whole class then can't be
    /// used.
    /// </summary>
    private static readonly Dictionary<string, Func<Element>> Factories = new(
    [
        Popup<ConfirmPopup>(),
        Popup<ConnectFacebookCompletePopup>(),
        Popup<ConnectToFacebookPopup>(),
        Popup<CreditsPopup>(),
        Popup<DailyRewardPopup>(),
        Popup<InfoPopup>(),
        Popup<LoaderPopup>(),
        Popup<MessagePopup>(),
        Popup<NetworkErrorPopup>(),
        Popup<PreparationPopup>(),
        Popup<PrivacyPolicyPopup>(),
        Popup<QuitConfirmationPopup>(),
        Popup<RecoverAccountSubmitInfoPopup>(),
        Popup<RecoveryWordPopup>(),
        Popup<RemovePopup>(),
        Popup<TermOfServicePopup>(),
        Popup<TournamentRewardPopup>(),
        Page<HomePage>(Home.Menu.Page.Home),
        Page<OptionPage>(Home.Menu.Page.Option),
    ]);

    /// <summary>
    /// Makes nothing and logs nothing, so it suits names that may be missing.
    /// </summary>
    public static bool Has(string name) => Factories.ContainsKey(name);

    /// <summary>A new element that bears the name; null, and an error in the log, when there is none.</summary>
    public static Element? Create(string name)
    {
        if (!Factories.TryGetValue(name, out var create))
        {
            Log.Error($"There is no template named {name}.");
            return null;
        }
        // Runs at each call, so two calls with one name give two separate elements.
        var element = create();
        element.Name = name;
        return element;
    }

    private static KeyValuePair<string, Func<Element>> Page<T>(string key) where T : BaseContentCanvas, new() => new(key, static () => new T());

    /// <summary>
    /// The name lacks the namespace: two popup classes of the same name would clash.
    /// </summary>
    private static KeyValuePair<string, Func<Element>> Popup<T>() where T : BasePopup, new() => new(typeof(T).Name, static () => new T());
}
