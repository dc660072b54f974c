using Quendrix.Engine.Layout;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Alliance;

/// <summary>The shield of an alliance. A press on that of another one compares both.</summary>
public sealed class AllianceBadge : PictureButton
{
    private readonly AllianceShield shield;
    private Guid alliance;

    public AllianceBadge(float size)
    {
        Size = new(size);
        Name = "alliance_badge";
        Add(shield = new AllianceShield(size) { Place = Place.Fill });
        CatchesPointer = false;
        Clicked.Add(() => AllianceComparePopup.Open(alliance));
    }

    protected override Element Picture => shield;

    /// <param name="id">Empty for one that only shows itself.</param>
    public void Set(string name, Guid id)
    {
        (shield.AllianceName, alliance) = (name, id);
        CatchesPointer = id != Guid.Empty && id != UserManager.Instance.ClubData?.AllianceID;
    }
}
