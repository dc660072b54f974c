using Quendrix.Model.Account;
using Quendrix.Model.Club;

namespace Quendrix.Game.Net;

/// <summary>The club's names, jerseys, emblems, gifts and stickers.</summary>
partial class NetworkController
{
    public ServerCall ChangeClubDetail(string clubName, string fanClubName, string city, string country) =>
        Ask("ChangeClubDetail", ("ClubID", OwnClub.ID), ("ClubName", clubName), ("FanClubName", fanClubName), ("City", city),
            ("Country", country), ("StadiumName", OwnClub.StadiumName));

    public ServerCall ChangeStadiumName(string stadiumName) =>
        Ask("ChangeClubDetail", ("ClubID", OwnClub.ID), ("ClubName", OwnClub.Name), ("FanClubName", OwnClub.FanClub),
            ("City", OwnClub.City), ("Country", OwnClub.Country), ("StadiumName", stadiumName));

    public ServerCall ClaimGiftItem(Guid giftID) => Ask("ClaimGiftItem", ("giftID", giftID), ("clubID", OwnClub.ID));

    public ServerCall AddJersey(ClubJerseyData jersey) =>
        Ask("AddJersey", ("clubID", OwnClub.ID), ("Jersey", jersey.ToRequest(OwnClub.LastUnlockedFame)));

    public ServerCall RemoveJersey(string jerseyID) => Ask("RemoveJersey", ("clubID", OwnClub.ID), ("JerseyID", jerseyID));

    public ServerCall SetActiveJersey(string jerseyID) => Ask("SetActiveJersey", ("clubID", OwnClub.ID), ("JerseyID", jerseyID));

    public ServerCall GetJerseyParts() => Ask(OwnClub.ClaimedCustomJersey ? "GetCustomJerseyParts" : "GetFreeCustomJerseyParts");

    public ServerCall GetPremiumJersey() => Ask("GetPremuimJersey");

    public ServerCall AddEmblem(ClubEmblemData emblem) =>
        Ask("AddEmblem", ("clubID", OwnClub.ID), ("Emblem", emblem.ToRequest(OwnClub.LastUnlockedFame)));

    public ServerCall RemoveEmblem(string emblemID) => Ask("RemoveEmblem", ("clubID", OwnClub.ID), ("EmblemID", emblemID));

    public ServerCall SetActiveEmblem(string emblemID) => Ask("SetActiveEmblem", ("clubID", OwnClub.ID), ("EmblemID", emblemID));

    public ServerCall GetEmblemParts() => Ask(OwnClub.ClaimedCustomEmblem ? "GetCustomEmblemParts" : "GetFreeCustomEmblemParts");

    public ServerCall GetPremiumEmblems() => Ask("GetPremuimEmblem");

    public ServerCall AchievementUnlockedNotified(int achievement) => Ask("SetAchievementNotified", ("Achievement", achievement));

    public ServerCall SetSticker(int position, int id) =>
        Ask("SetActiveAchievementSticker", ("Position", position), ("StickerID", id));

    public ServerCall SetActiveAchievementStickers(IReadOnlyDictionary<int, int> stickers) =>
        Ask("SetActiveAchievementStickers", ("ActiveAchievementSticker", stickers));
}
