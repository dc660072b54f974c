using Quendrix.Server.Data;

namespace Quendrix.Server.Events;

/// <summary>
/// Counts what happens elsewhere, or answers it, in the same job. Found by itself, made once, and so without a memory of its own:
/// <c>sealed class Trophies : IHearsOf&lt;SeasonEnded&gt;</c>. Of a base class it hears all that are derived from it.
/// </summary>
public interface IHearsOf<in T> where T : Happening
{
    void Hear(Work work, T happened);
}
