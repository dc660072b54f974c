using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Fixtures.Older;

internal sealed class ChallengedMatchRecordForm : IOlderForm
{
    public string Name => "Fixtures: who came to us";

    public void Open() =>
        UIManager.inst!.Show(new ChallengedMatchRecordPopup(MatchDataManager.Instance.OwnMatches.Where(static match => match.MatchDone && match.HomeClub.ID == UserManager.Instance.ClubData!.ID)));
}
