using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;

namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>The assistant speaks of the club that comes next.</summary>
internal sealed class InviteToMatch : ShowText
{
    protected override string Words =>
        Localize(Text, Markup.Escape(MatchDataManager.Instance.NextMatch.OpponentOf(UserManager.Instance.ClubData!.ID).Name ?? ""));
}
