using Quendrix.Engine.Routines;
using Quendrix.Model.Club;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Net;

/// <summary>The club's names, jerseys, emblems, gifts and stickers.</summary>
partial class NetworkController
{
    public ServerCall<ServerReply> ChangeClubDetail(string clubName, string fanClubName, string city, string country) =>
        Ask("ChangeClubDetail", ("ClubID", OwnClub.ID), ("ClubName", clubName), ("FanClubName", fanClubName), ("City", city),
            ("Country", country), ("StadiumName", OwnClub.StadiumName));

    public ServerCall<ServerReply> ChangeStadiumName(string stadiumName) =>
        Ask("ChangeClubDetail", ("ClubID", OwnClub.ID), ("ClubName", OwnClub.Name), ("FanClubName", OwnClub.FanClub),
            ("City", OwnClub.City), ("Country", OwnClub.Country), ("StadiumName", stadiumName));

    /// <summary>The manager looks at his club's page.</summary>
    public ServerCall<ServerReply> VisitClub() => Ask("VisitClub", ("clubID", OwnClub.ID));

    public ServerCall<ServerReply> ClaimGiftItem(Guid giftID) => Ask("ClaimGiftItem", ("giftID", giftID), ("clubID", OwnClub.ID));

    public ServerCall<ServerReply> AddJersey(ClubJerseyData jersey) =>
        Ask("AddJersey", ("clubID", OwnClub.ID), ("Jersey", jersey.ToRequest(OwnClub.LastUnlockedFame)));

    public ServerCall<ServerReply> RemoveJersey(string jerseyID) => Ask("RemoveJersey", ("clubID", OwnClub.ID), ("JerseyID", jerseyID));

    public ServerCall<ActiveJerseyReply> SetActiveJersey(string jerseyID) =>
        Ask<ActiveJerseyReply>("SetActiveJersey", ("clubID", OwnClub.ID), ("JerseyID", jerseyID));

    public ServerCall<JerseyPartsReply> GetJerseyParts() =>
        Ask<JerseyPartsReply>(OwnClub.ClaimedCustomJersey ? "GetCustomJerseyParts" : "GetFreeCustomJerseyParts");

    public ServerCall<PremiumJerseysReply> GetPremiumJersey() => Ask<PremiumJerseysReply>("GetPremuimJersey");

    public ServerCall<ServerReply> AddEmblem(ClubEmblemData emblem) =>
        Ask("AddEmblem", ("clubID", OwnClub.ID), ("Emblem", emblem.ToRequest(OwnClub.LastUnlockedFame)));

    public ServerCall<ServerReply> RemoveEmblem(string emblemID) => Ask("RemoveEmblem", ("clubID", OwnClub.ID), ("EmblemID", emblemID));

    public ServerCall<ActiveEmblemReply> SetActiveEmblem(string emblemID) =>
        Ask<ActiveEmblemReply>("SetActiveEmblem", ("clubID", OwnClub.ID), ("EmblemID", emblemID));

    public ServerCall<EmblemPartsReply> GetEmblemParts() =>
        Ask<EmblemPartsReply>(OwnClub.ClaimedCustomEmblem ? "GetCustomEmblemParts" : "GetFreeCustomEmblemParts");

    public ServerCall<PremiumEmblemsReply> GetPremiumEmblems() => Ask<PremiumEmblemsReply>("GetPremuimEmblem");

    public ServerCall<ServerReply> AchievementUnlockedNotified(int achievement) =>
        Ask("SetAchievementNotified", ("Achievement", achievement));

    public ServerCall<ServerReply> SetSticker(int position, int id) =>
        Ask("SetActiveAchievementSticker", ("Position", position), ("StickerID", id));

    /// <summary>Brings the shelf on the server in line with this one, place by place.</summary>
    public IEnumerator<Wait> UpdateActiveSticker(Dictionary<int, int> stickers, Action? onComplete = null)
    {
        var (user, before) = (OwnUser, OwnUser.ActiveAchievementSticker);
        var cleared = before.Keys.Where(position => !stickers.ContainsKey(position)).Select(static position => (Position: position, Sticker: 0));
        var changed = stickers.Where(place => before.GetValueOrDefault(place.Key) != place.Value)
            .Select(static place => (Position: place.Key, Sticker: place.Value));
        foreach (var (position, sticker) in cleared.Concat(changed).ToList())
        {
            var call = SetSticker(position, sticker).Quietly();
            yield return Wait.Until(() => call.Status == RequestStatus.Finish);
        }
        user.ActiveAchievementSticker = stickers;
        onComplete?.Invoke();
    }

    public ServerCall<ServerReply> SetActiveAchievementStickers(IReadOnlyDictionary<int, int> stickers) =>
        Ask("SetActiveAchievementStickers", ("ActiveAchievementSticker", stickers));
}
