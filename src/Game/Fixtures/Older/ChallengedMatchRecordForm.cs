using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Fixtures.Older;

internal sealed class ChallengedMatchRecordForm : IOlderForm
{
    public string Name => "Fixtures: who came to us";

    public void Open()
    {
        var club = UserManager.Instance.ClubData!.ID;
        var visits = MatchDataManager.Instance.OwnMatches.Where(match => match.MatchDone && match.HomeClub.ID == club);
        UIManager.inst!.Show(new ChallengedMatchRecordPopup(visits));
    }
}
