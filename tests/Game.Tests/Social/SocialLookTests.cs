using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Social.Comparison;

namespace Quendrix.Game.Tests.Social;

public sealed class SocialLookTests
{
    [Theory]
    [InlineData("EN", 1920, 1080)]
    [InlineData("TH", 1920, 1080)]
    [InlineData("EN", 1024, 768)]
    public void Two_clubs_are_compared(string language, int width, int height)
    {
        using var game = TestGame.LoggedIn();
        LocalizationManager.Instance.SetLanguage(language);
        game.Resize(width, height);
        game.WaitUntil(() => MatchDataManager.Instance.NextMatch.ID != Guid.Empty);
        var match = MatchDataManager.Instance.NextMatch;
        IClubComparison.Compare(match.HomeClub.ID == UserManager.Instance.ClubData!.ID ? match.AwayClub.ID : match.HomeClub.ID);
        game.WaitUntil(game.Shows<ClubComparePopup>);
        foreach (var tab in new[] { "overview", "shelf", "squad" })
        {
            game.Press(Localize(tab), within: nameof(ClubComparePopup));
            game.Pass(2);
            game.Picture($"compare-{tab}-{language}-{width}");
        }
    }
}
