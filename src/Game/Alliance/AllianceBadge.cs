using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;

namespace Quendrix.Game.Alliance;

/// <summary>The shield of an alliance with the first letter of its name. A press on that of another one compares both.</summary>
public sealed class AllianceBadge : Button
{
    private readonly Label letter;
    private Guid alliance;

    public AllianceBadge(float size)
    {
        Size = new(size);
        Name = "alliance_badge";
        Add(new Image { Place = Place.Fill, SpriteName = "alliance_badge", CatchesPointer = false });
        Add(letter = new Label
        {
            Place = Place.Inside(new Insets(0, 0, 0, size * 0.06f)), TextAlign = Align.Center, VerticalAlign = Align.Center,
            Style = new TextStyle(size * 0.38f, FontWeight.Bold) { Color = 0xFF3B2A00 },
        });
        CatchesPointer = false;
        Clicked.Add(() => AllianceComparePopup.Open(alliance));
    }

    /// <param name="id">Empty for one that only shows itself.</param>
    public void Set(string name, Guid id)
    {
        (letter.Text, alliance) = (GetBadgeStringFromAllianceName(name), id);
        CatchesPointer = id != Guid.Empty && id != UserManager.Instance.ClubData?.AllianceID;
    }

    public static string GetBadgeStringFromAllianceName(string? name) => string.IsNullOrEmpty(name) ? "" : name[..1].ToUpperInvariant();
}
