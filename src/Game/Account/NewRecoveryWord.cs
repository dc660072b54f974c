using Quendrix.Engine;
using Quendrix.Engine.Platform;
using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;

namespace Quendrix.Game.Account;

/// <summary>A recovery word works once. Who has used his is shown the next one, or he'd keep a note that opens nothing.</summary>
internal sealed class NewRecoveryWord : ILoginReward
{
    private const string Key = "NewRecoveryWord";

    public int Order => 5;

    private static Preferences Preferences => Stage.Current.Services.Preferences;

    /// <summary>The game may start anew before it can.</summary>
    public static void ShowAfterLogin() => Preferences.Set(Key, "yes");

    public IEnumerator<Wait> Offer()
    {
        if (!Preferences.Has(Key)) yield break;
        Preferences.Delete(Key);
        UIManager.inst!.Interrupt(new RecoveryWordPopup("recovery_word_new"));
    }
}
