using Quendrix.Engine;
using Quendrix.Game.Net;

namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>Somebody joins the new manager for nothing, if the server has anybody.</summary>
internal sealed class BuyNewTutorialPlayer : TutorialAction
{
    public string SignedEvent { get; init; } = "";

    protected override void OnEnter() => NetworkController.Instance.BuyTutorialTransferPlayer().Quietly()
        .Then(reply =>
        {
            Stage.Current.Services.Preferences.Set(NewPlayer.Key, reply.BuyPlayerTutorialID.ToString());
            Send(SignedEvent);
        })
        .Always(Finish);
}
