namespace Quendrix.Game.Core;

/// <summary>
/// A node that shows something of the signed-in manager, his club or his squads. It is told when it comes on the screen and each time
/// something may have changed: after every reply of the server and every edit.
/// </summary>
public interface IShowsModel
{
    void ShowModel();
}
