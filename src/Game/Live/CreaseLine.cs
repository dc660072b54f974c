using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Reports;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Live;
using Quendrix.Model.Players;

namespace Quendrix.Game.Live;

/// <summary>A batsman or bowler with his number on the field, and his figures below his name.</summary>
internal sealed class CreaseLine : Column
{
    private readonly Image icon = new() { Width = 24, Height = 24 };
    private readonly FlipLabel name = new()
    {
        Style = Lettering.Small with { Color = Ink.Mint, LineHeight = 0.9f }, SmallestSize = Lettering.Smallest, Wraps = true, MaxLines = 2,
    };

    private readonly FlipLabel figure = new() { Style = Lettering.Heading with { Color = Ink.White, LineHeight = 0.85f } };
    private readonly FlipLabel note = new() { Style = Lettering.Small with { Color = Ink.Mint } };
    private readonly BallToken wicket = new(28, ScoreTicker.Wicket) { Active = false };

    public CreaseLine()
    {
        Children = [name, new Row(6) { Children = [figure, note, icon, wicket] }];
        Active = false;
    }

    public Guid? Player { get; private set; }

    /// <param name="icon">Marks the one who faces the ball, or bowls it.</param>
    /// <param name="isOut">He is about to leave the field.</param>
    public void Show(LivePlayerScore? player, Func<LivePlayerScore, (string Figure, string Note)> tell, string? icon = null, bool isOut = false)
    {
        Player = player?.Player.ID;
        Active = player is not null;
        if (player is null) return;
        var (text, small) = tell(player);
        note.Active = small.Length > 0;
        figure.Turn(text);
        note.Turn(small);
        name.Turn($"<color=white>{player.Player.ShirtNumber}</color> {Markup.Escape(PlayerUtils.GetShortName(player.Player))}", () => Mark(icon, isOut));
    }

    private void Mark(string? icon, bool isOut)
    {
        this.icon.Opacity = icon is null ? 0 : 1;
        if (icon is not null) this.icon.SpriteName = icon;
        (wicket.Active, this.icon.Active) = (isOut, !isOut);
        name.Opacity = figure.Opacity = note.Opacity = isOut ? 0.6f : 1;
    }
}
