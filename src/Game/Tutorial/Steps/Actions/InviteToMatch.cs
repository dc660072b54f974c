using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;

namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>The assistant speaks of the club that comes next.</summary>
internal sealed class InviteToMatch : ShowText
{
    protected override string Words
    {
        get
        {
            var match = MatchDataManager.Instance.NextMatch;
            var isHome = match.HomeClub.ID == UserManager.Instance.ClubData!.ID;
            return Localize(Text, Markup.Escape((isHome ? match.AwayClub : match.HomeClub).Name ?? ""));
        }
    }
}
