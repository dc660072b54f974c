using Quendrix.Game.Training;
using Quendrix.Game.Training.Physio;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Players;

namespace Quendrix.Game.Cup.Play;

/// <summary>Some of the eleven are injured. They are treated, or the manager takes others.</summary>
public sealed class CupInjuredPlayerPopup : UnfitPlayersPopup
{
    private readonly CupPlay play;

    internal CupInjuredPlayerPopup(CupPlay play)
        : base(Treatment.Cure, Localize("injured_players"), Localize("treat_injured_players"), Localize("swap_injured_player_out")) => this.play = play;

    protected override IReadOnlyList<PlayerData> Players => CupPlay.InjuredPlayers;

    protected override string Text => Localize("cup_injured_player_info");

    protected override void GoOn() => play.CheckInjured();

    protected override void GoOtherWay() =>
        WayBack.OpenPage(Page.Squad, subPage: null, Localize("back_to_cup"), static () => IPageMenu.Current!.OpenPage(Page.Cup));
}
