namespace Quendrix.Server.Actions;

/// <summary>One connection, and who has logged in on it.</summary>
internal sealed class Session
{
    public (Guid User, Guid Club)? Sender { get; set; }
}
