using Quendrix.Game.Training;
using Quendrix.Game.Training.Physio;
using Quendrix.Model.Cup;
using Quendrix.Model.Players;

namespace Quendrix.Game.Cup.Play;

/// <summary>Some of the eleven are tired. They get some rest, or play as they are.</summary>
public sealed class CupTiredPlayerPopup : UnfitPlayersPopup
{
    private readonly CupPlay play;

    internal CupTiredPlayerPopup(CupPlay play)
        : base(Treatment.RestToTrain, Localize("tired_players"), Localize("recover_tired_players"), Localize("play_anyway")) => this.play = play;

    protected override IReadOnlyList<PlayerData> Players => CupPlay.TiredPlayers;

    protected override string Text => Localize(IsOtherWayOpen ? "cup_tired_player_info" : "cannot_force_play");

    protected override bool IsOtherWayOpen => CupRules.IsFit(CupPlay.Team);

    protected override void GoOn() => play.CheckInjured();

    protected override void GoOtherWay()
    {
        play.PlaysTiredPlayers = true;
        play.CheckInjured();
    }
}
