using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players;

/// <summary>A player of the club in the limelight: his shirt, his name and his stars, which come one by one.</summary>
internal sealed class CelebratedPlayer : Column
{
    private const float SecondsPerStar = 0.25f;

    private readonly Stars stars = new(44);
    private readonly int count;

    public CelebratedPlayer(PlayerData player) : base(18, horizontal: Align.Center)
    {
        count = StarsOf(player);
        Children =
        [
            new Element
            {
                Width = 300, Height = 260,
                Children = [new Rays { IsOn = true }, new JerseyImage { Place = Place.Center(210, 210), IsOwn = true, Number = player.ShirtNumber }],
            },
            new Label { Text = PlayerUtils.GetFullName(player), Style = Lettering.Title, TextAlign = Align.Center },
            stars,
        ];
    }

    public static int StarsOf(PlayerData player) => DataManager.Instance.Quality.GetStarFromCA(player.CA);

    protected override void OnShown()
    {
        base.OnShown();
        Animate(count * SecondsPerStar, progress => stars.Value = (int)MathF.Round(count * progress), EaseType.linear, delay: SecondsPerStar);
    }
}
