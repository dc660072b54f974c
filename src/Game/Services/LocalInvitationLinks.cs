using Quendrix.Engine;

namespace Quendrix.Game.Services;

/// <summary>Knows one invitation, or none.</summary>
public sealed class LocalInvitationLinks(Invitation? invitation = null) : IInvitationLinks
{
    public void FindInvitation(Action<Invitation?> found, Action<string> failed) => Stage.Current.Post(() => found(invitation));
}
