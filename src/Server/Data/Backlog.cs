namespace Quendrix.Server.Data;

/// <summary>
/// So much is due that nobody should have to wait for all of it. Whoever has broken off a job for this runs the next step as a job of its
/// own, and then his own job anew.
/// </summary>
internal sealed class Backlog(Action<Work> next) : Exception
{
    public Action<Work> Next => next;
}
