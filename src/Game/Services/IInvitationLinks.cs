namespace Quendrix.Game.Services;

/// <summary>Links with which managers bring others to the game. Answers come on a later frame.</summary>
public interface IInvitationLinks
{
    /// <param name="found">Gets null when the game didn't come through a link.</param>
    /// <param name="failed">Told why nobody knows.</param>
    void FindInvitation(Action<Invitation?> found, Action<string> failed);
}
