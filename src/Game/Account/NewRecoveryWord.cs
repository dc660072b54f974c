using Quendrix.Engine;
using Quendrix.Engine.Platform;
using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;

namespace Quendrix.Game.Account;

/// <summary>A recovery word works once. A manager who has used his is shown the next one, or he'd keep a note that opens nothing.</summary>
internal sealed class NewRecoveryWord : ILoginReward
{
    private const string Key = "NewRecoveryWord";

    public int Order => 5;

    private static Preferences Preferences => Stage.Current.Services.Preferences;

    /// <summary>A club may have come to this device, and its manager hasn't seen the new word yet.</summary>
    public static bool IsAwaited => Preferences.Has(Key);

    /// <summary>Said before the server is asked, too: its answer may be lost, and the game starts anew.</summary>
    /// <param name="club">A manager who doesn't get it keeps his old word.</param>
    public static void Await(string club) => Preferences.Set(Key, club);

    public static void Forget() => Preferences.Delete(Key);

    public IEnumerator<Wait> Offer()
    {
        var isBrought = UserManager.Instance.ClubData!.Name.Equals(Preferences.GetText(Key), StringComparison.OrdinalIgnoreCase);
        Forget();
        if (!isBrought) yield break;
        AuthenticationManager.Instance.ForgetFacebook();
        UIManager.inst!.Interrupt(new RecoveryWordPopup("recovery_word_new"));
    }
}
