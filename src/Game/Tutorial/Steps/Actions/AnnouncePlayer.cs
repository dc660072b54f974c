using Quendrix.Engine.Text;
using Quendrix.Model.Players;

namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>The assistant speaks of the player who has joined the club, as long as he waits for a place in the team.</summary>
internal sealed class AnnouncePlayer : ShowText
{
    protected override string Words => Localize(Text, NewPlayer.Find() is { } player ? Markup.Escape(PlayerUtils.GetFullName(player)) : "");

    protected override void OnEnter()
    {
        if (NewPlayer.FindOnBench() is not null) base.OnEnter();
        else
        {
            Send("gone");
            Finish();
        }
    }
}
