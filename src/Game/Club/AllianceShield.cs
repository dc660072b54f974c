using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;

namespace Quendrix.Game.Club;

/// <summary>Stands for an alliance: a shield with the first letter of its name.</summary>
public sealed class AllianceShield : Element
{
    private readonly Label letter;

    public AllianceShield(float size)
    {
        Size = new(size);
        Add(new Image { Place = Place.Fill, SpriteName = "alliance_badge", CatchesPointer = false });
        Add(letter = new Label
        {
            Place = Place.Inside(new Insets(0, 0, 0, size * 0.06f)), TextAlign = Align.Center, VerticalAlign = Align.Center,
            Style = new TextStyle(size * 0.38f, FontWeight.Bold) { Color = 0xFF3B2A00 },
        });
    }

    public string? AllianceName
    {
        set => letter.Text = GetBadgeStringFromAllianceName(value);
    }

    public static string GetBadgeStringFromAllianceName(string? name) => string.IsNullOrEmpty(name) ? "" : name[..1].ToUpperInvariant();
}
