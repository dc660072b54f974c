using Quendrix.Engine.Text;
using Quendrix.Model.Players;

namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>The assistant speaks of the player who has joined the club, if he is still there.</summary>
internal sealed class AnnouncePlayer : ShowText
{
    protected override string Words => Localize(Text, NewPlayer.Find() is { } player ? Markup.Escape(PlayerUtils.GetFullName(player)) : "");

    protected override void OnEnter()
    {
        if (NewPlayer.Find() is not null) base.OnEnter();
        else
        {
            Send("gone");
            Finish();
        }
    }
}
