using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players;

/// <summary>A player of the club in the limelight: his shirt, his name and his stars.</summary>
internal sealed class CelebratedPlayer : Column, IShowsModel
{
    private const float SecondsPerStar = 0.25f;
    private const float SecondsBeforeNewStar = 0.3f;

    private readonly PlayerData player;
    private readonly bool hasNewStar;
    private readonly JerseyImage shirt = new() { Place = Place.Center(210, 210), IsOwn = true };
    private readonly Label name = new() { Style = Lettering.Title, TextAlign = Align.Center };
    private readonly Stars stars = new(44);

    /// <param name="hasNewStar">The last one comes to those that he had; else all come one by one.</param>
    public CelebratedPlayer(PlayerData player, bool hasNewStar = false) : base(18, horizontal: Align.Center)
    {
        (this.player, this.hasNewStar) = (player, hasNewStar);
        Children =
        [
            new Element { Width = 300, Height = 260, Children = [new Rays { IsOn = true }, shirt] }, name, stars,
        ];
    }

    public static int StarsOf(PlayerData player) => DataManager.Instance.Quality.GetStarFromCA(player.CA);

    /// <summary>He can get another name or number while he is celebrated.</summary>
    public void ShowModel()
    {
        var latest = UserManager.Instance.SquadData.GetPlayerData(player.ID) ?? player;
        shirt.Number = latest.ShirtNumber;
        name.Text = PlayerUtils.GetFullName(latest);
    }

    protected override void OnShown()
    {
        base.OnShown();
        var count = StarsOf(player);
        if (hasNewStar)
        {
            (stars.Value, stars.LastArrival) = (count, 0);
            stars.Animate(SecondsPerStar, progress => stars.LastArrival = progress, EaseType.easeOutBack, delay: SecondsBeforeNewStar);
        }
        else Animate(count * SecondsPerStar, progress => stars.Value = (int)MathF.Round(count * progress), EaseType.linear, delay: SecondsPerStar);
    }
}
