using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Model.Account;

namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>The assistant speaks of the club that comes next.</summary>
internal sealed class InviteToMatch : ShowText
{
    private static readonly TimeSpan beginning = TimeSpan.FromDays(7);

    /// <summary>What she says to who is no beginner any more.</summary>
    public string LaterText { get; init; } = "";

    protected override string Words => Localize(IsBeginner ? Text : LaterText, Markup.Escape(Opponent.Name ?? ""), MatchDataManager.Instance.KickOff);

    private static bool IsBeginner => DataManager.Instance.ServerTime - UserManager.Instance.ClubData!.FoundedDate < beginning;

    private static ClubInfoData Opponent => MatchDataManager.Instance.NextMatch.OpponentOf(UserManager.Instance.ClubData!.ID);
}
