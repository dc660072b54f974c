using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Training.Main;

/// <summary>How many players are to train, and the shirts of the first of them.</summary>
internal sealed class SelectedPlayersRow : Row
{
    private const int MostShirts = 5;
    private const float ShirtSize = 72;

    private readonly Label count = new() { Style = Lettering.Hero with { Size = 64, LineHeight = 0.8f } };
    private readonly Row shirts = new(-18);
    private readonly Label more = new() { Style = Lettering.Heading with { Color = Ink.Soft }, Width = 64 };

    public SelectedPlayersRow() : base(24)
    {
        Add(new Column(horizontal: Align.Center)
        {
            Width = 130, Children = [count, new Label { Text = Localize("players_chosen"), Style = Lettering.Note, SmallestSize = Lettering.Smallest }],
        });
        Add(shirts);
        Add(more);
    }

    public void Show(IReadOnlyList<PlayerData> players)
    {
        count.Text = $"{players.Count}";
        shirts.DestroyChildren();
        if (players.Count == 0)
            for (var i = 0; i < MostShirts; i++) shirts.Add(new JerseyImage { Width = ShirtSize, Height = ShirtSize, Opacity = 0.3f });
        foreach (var player in players.Take(MostShirts))
            shirts.Add(new JerseyImage { IsOwn = true, Number = player.ShirtNumber, Width = ShirtSize, Height = ShirtSize });
        more.Text = players.Count > MostShirts ? $"+{players.Count - MostShirts}" : "";
    }
}
