using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Club;

namespace Quendrix.Game.Club;

/// <summary>A club's emblem. A press on that of another club leads to a comparison with it.</summary>
public sealed class ClubEmblem : PictureButton
{
    private readonly EmblemImage image = new() { Place = Place.Fill, CatchesPointer = false };
    private Guid club;

    public ClubEmblem(float size)
    {
        Size = new(size);
        Name = "club_emblem";
        Add(image);
        Clicked.Add(() => IClubComparison.Compare(club));
    }

    public ClubEmblem(float size, ClubInfoData club) : this(size) => Club = club;

    public ClubEmblem(float size, Guid club, ClubEmblemData? emblem) : this(size) => Show(club, emblem);

    public ClubInfoData Club
    {
        set => Show(value.ID, value.EmblemData);
    }

    protected override Element Picture => image;

    /// <summary>For records that know no more of a club.</summary>
    public void Show(Guid club, ClubEmblemData? emblem)
    {
        this.club = club;
        (image.Emblem, image.IsOwn) = (emblem, club == UserManager.Instance.ClubData?.ID);
        CatchesPointer = IClubComparison.CanCompare(club);
    }
}
