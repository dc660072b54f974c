using Quendrix.Engine.Layout;
using Quendrix.Game.Alliance;
using Quendrix.Game.Club;

namespace Quendrix.Game.Social.Rankings;

/// <summary>The emblem of a club, or the shield of an alliance.</summary>
internal sealed class Competitor : Element
{
    private readonly ClubEmblem emblem;
    private readonly AllianceBadge badge;

    public Competitor(float size)
    {
        Size = new(size);
        Children = [emblem = new ClubEmblem(size) { Place = Place.Fill }, badge = new AllianceBadge(size) { Place = Place.Fill }];
    }

    public void Show(RankingRow row)
    {
        (emblem.Active, badge.Active) = (row.IsClub, !row.IsClub);
        if (row.IsClub) emblem.Show(row.ID, row.Emblem);
        else badge.Set(row.Name, row.ID);
    }
}
