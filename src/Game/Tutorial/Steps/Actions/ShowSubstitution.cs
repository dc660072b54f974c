using Quendrix.Game.Core;
using Quendrix.Game.Tutorial.Guiding;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Model.Squad.SquadValidation;

namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>Shows whom the new player should replace: the weakest of his kind. It ends when anybody has changed places.</summary>
internal sealed class ShowSubstitution : TutorialAction
{
    private Guid[] before = [];

    private static SquadData Squad => UserManager.Instance.SquadManager.ManipulateSquadData;

    /// <summary>Whoever asks may have changed something before that he hasn't saved.</summary>
    private static IEnumerable<Guid> Places => Squad.LineUp.Select(static slot => slot.PlayerID);

    protected override void OnUpdate(float seconds)
    {
        if (!Places.SequenceEqual(before)) Finish();
    }

    protected override void OnEnter()
    {
        before = [.. Places];
        if (NewPlayer.Find() is { } player && NewPlayer.BenchOf(player) is { } bench && FindWeakest(player.GetRole()) is { } place)
            Guide.Light(new Spotlight([$"bench:{bench}", place]));
        else Send("none");
    }

    /// <summary>Where he stands on the field. Somebody has to keep the wicket.</summary>
    private static string? FindWeakest(ROLES role) => Squad.LineUp
        .Where(slot => slot is { Role: SquadRole.Lineup, RegularLineUp: not (null or ValidationUtil.FIELD_WK) }
            && Squad.GetPlayerData(slot.PlayerID)?.GetRole() == role)
        .MinBy(static slot => Squad.GetPlayerData(slot.PlayerID)!.CA)?.RegularLineUp;
}
