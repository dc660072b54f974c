using Quendrix.Engine.Routines;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;

namespace Quendrix.Game.Net;

/// <summary>
/// While the server can store nothing, the game's own questions fail too, and nobody hears of these. The player reads the reason once.
/// </summary>
partial class NetworkController
{
    private static readonly string[] Obstacles = ["error_disk", "error_no_write_access"];

    private readonly HashSet<string> toldObstacles = [];

    internal void NoteObstacle(string error, bool isTold)
    {
        if (Obstacles.Contains(error) && toldObstacles.Add(error) && !isTold) Run(TellSoon(error));
    }

    private static IEnumerator<Wait> TellSoon(string obstacle)
    {
        yield return Wait.Until(static () => UIManager.inst is { IsSafeToSpawnExternalPopup: true });
        UIManager.inst!.Interrupt(new MessagePopup(Localize("error_title"), Localize(obstacle)));
    }
}
