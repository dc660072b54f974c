using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Ui.Carrying;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players.Promoters;

/// <summary>One place at the promoters. It opens once the club is famous enough, and takes one player.</summary>
internal sealed class PromoteSlot : CarrySpot
{
    private readonly int id;
    private readonly Row player;
    private readonly JerseyImage shirt = new() { Width = 96, Height = 96, IsOwn = true };
    private readonly Label nameText = new() { Style = Lettering.Strong, SmallestSize = Lettering.Smallest };
    private readonly Label fameText = new() { Style = Lettering.Body, SmallestSize = Lettering.Smallest };
    private readonly IconButton closePromotingButton;
    private readonly Row note;
    private readonly Image lockImage = new() { Width = 40, Height = 40, SpriteName = "lock", Tint = Ink.Faint };
    private readonly Label noteText = new() { Style = Lettering.Note, Wraps = true, TextAlign = Align.Center };

    public PromoteSlot(int id, Action<int> remove)
    {
        this.id = id;
        Name = $"promoter {id + 1}";
        Height = 140;
        Look = new PanelLook { Fill = Surface.Foot, Radius = 18, BorderColor = Surface.Track, BorderWidth = 3 };
        closePromotingButton = new IconButton("close", () => remove(id), size: 56) { Weight = ButtonWeight.Outlined };
        player = new Row(18, new Insets(24, 0))
        {
            Place = Place.Fill, Children = [shirt, new Column { Grow = 1, Children = [nameText, fameText] }, closePromotingButton],
        };
        note = new Row(16, new Insets(24, 0), Align.Center) { Place = Place.Fill, Children = [lockImage, noteText] };
        Children = [player, note];
    }

    /// <param name="fameLeft">What the club's fame lacks to open it.</param>
    /// <param name="gain">The fame that a running promotion gives him.</param>
    public void Show(PlayerData? held, long fameLeft, bool isPromoting, int gain)
    {
        Spot = isPromoting ? null : new PromoteSpot(held?.ID ?? Guid.Empty, id);
        IsVacant = held is null;
        player.Active = held is not null;
        note.Active = held is null;
        lockImage.Active = fameLeft > 0;
        noteText.Text = fameLeft > 0 ? Localize("slot_locked", $"{fameLeft:N0}") : Localize(isPromoting ? "slot_free" : "slot_drop");
        if (held is null) return;
        shirt.Number = held.ShirtNumber;
        nameText.Text = PlayerUtils.GetShortName(held);
        fameText.Text = isPromoting ? Localize("fame_gain", held.PlayerFame - gain, gain) : Localize("fame_now", held.PlayerFame);
        closePromotingButton.Active = !isPromoting;
    }
}
