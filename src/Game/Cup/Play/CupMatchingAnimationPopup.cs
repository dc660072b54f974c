using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Routines;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Cup;

namespace Quendrix.Game.Cup.Play;

/// <summary>Draws an opponent, shows how strong both clubs are, and has the match played. Nobody leaves it on the way.</summary>
public sealed class CupMatchingAnimationPopup : BasePopup, IEachFrame
{
    private const float DELAY_SHOW_RESULT = 1;
    private const float MAX_INTERVAL = 10;

    private readonly CupPlay play;
    private readonly CupMatchingSpinner spinner;
    private readonly CupSide player1;
    private readonly CupSide player2;
    private readonly Label countDownLabel = new() { Style = Lettering.Hero, TextAlign = Align.Center };
    private readonly Label findingOpponentText = new() { Text = Localize("finding_opponent"), Style = Lettering.Note, Wraps = true, TextAlign = Align.Center };
    private readonly Label estimatedTimeText = new() { Text = Localize("estimated_time"), Style = Lettering.Strong, TextAlign = Align.Center };
    private float spinningTime = MAX_INTERVAL;
    private CupMatchingData? opponent;

    internal CupMatchingAnimationPopup(CupPlay play)
    {
        this.play = play;
        isClickOverlayToclose = false;
        spinner = new CupMatchingSpinner { Settled = () => Run(DoOnMatchingFinished()) };
        var emblem = new EmblemImage { Place = Place.Center(200, 200), IsOwn = true };
        player1 = new CupSide(new Element { Size = CupMatchingSpinner.WindowSize, Children = [emblem] })
        {
            ClubName = UserManager.Instance.ClubData!.Name,
        };
        player2 = new CupSide(spinner);
        Frame = new PopupFrame(play.Cup.Title, width: 1200)
        {
            Body =
            [
                new Row(20, vertical: Align.Start)
                {
                    Children =
                    [
                        player1,
                        new Column(align: Align.Center)
                        {
                            Width = 240, Height = CupMatchingSpinner.WindowSize.Y, Children = [estimatedTimeText, countDownLabel, findingOpponentText],
                        },
                        player2,
                    ],
                },
            ],
        };
        Frame.CloseButton.Active = false;
    }

    public override void Activate()
    {
        base.Activate();
        NetworkController.Instance.RequestCupOpponent(play.Cup.id).Otherwise(GiveUp).Then(reply =>
        {
            opponent = reply.CupMatchingData;
            spinner.OpponentEmblem = opponent.OpponentEmblem;
        });
    }

    /// <inheritdoc cref="CupMatchingSpinner.Hurry"/>
    public void Hurry() => spinner.Hurry();

    public void EachFrame(float seconds)
    {
        if (findingOpponentText.Active) countDownLabel.Text = $"{MathF.Ceiling(Math.Max(0, spinningTime -= seconds))}";
    }

    private IEnumerator<Wait> DoOnMatchingFinished()
    {
        findingOpponentText.Active = estimatedTimeText.Active = false;
        countDownLabel.Text = Localize("vs");
        player2.ClubName = opponent!.MatchInfo.AwayClub.Name ?? "";
        player1.ShowStrength(opponent.PlayerCA);
        player2.ShowStrength(opponent.OpponentCA);
        yield return Wait.Seconds(DELAY_SHOW_RESULT);
        NetworkController.Instance.RequestNewCupGame(opponent.MatchInfo, play.Cup.id, play.IsSkipLiveMatch).WithLoader().Otherwise(GiveUp).Then(reply =>
        {
            Dismiss();
            if (play.Played is { } played) played();
            else CupMatchEnd.Take(play, opponent.MatchInfo, reply);
        });
    }

    private void GiveUp(string error)
    {
        Dismiss();
        ServerError.Tell(error);
    }
}
