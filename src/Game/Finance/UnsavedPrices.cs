using Quendrix.Engine;
using Quendrix.Engine.Platform;
using Quendrix.Game.Core;

namespace Quendrix.Game.Finance;

/// <summary>Prices that the manager has changed and not saved are still there when the game starts anew, as after a match or at midnight.</summary>
internal static class UnsavedPrices
{
    private const string Key = "UnsavedPrices";

    private static Preferences Preferences => Stage.Current.Services.Preferences;

    private static Guid Club => UserManager.Instance.ClubData!.ID;

    public static void Keep(int ticket, int bonus) => Preferences.Set(Key, $"{Club} {ticket} {bonus}");

    public static void Forget() => Preferences.Delete(Key);

    /// <summary>Null when nothing waits. Those of another club are of no use.</summary>
    public static (int Ticket, int Bonus)? Recall() =>
        Preferences.GetText(Key).Split(' ') is [var club, var ticket, var bonus] && club == $"{Club}"
            && int.TryParse(ticket, out var price) && int.TryParse(bonus, out var level) ? (price, level) : null;
}
