using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Model.Account;

namespace Quendrix.Game.Club;

/// <summary>A club's emblem. A press on that of another club leads to a comparison with it.</summary>
public sealed class ClubEmblem : Button
{
    private readonly EmblemImage image = new() { Place = Place.Fill };
    private Guid club;

    public ClubEmblem(float size)
    {
        Size = new(size);
        Name = "club_emblem";
        Add(image);
        Clicked.Add(() => IClubComparison.Compare(club));
    }

    public ClubInfoData Club
    {
        set
        {
            (club, image.Emblem) = (value.ID, value.EmblemData);
            CatchesPointer = value.ID != UserManager.Instance.ClubData?.ID;
        }
    }
}
