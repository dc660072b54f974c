namespace Quendrix.Server.Data;

/// <summary>Makes records that nobody has needed yet. Found by itself, one for each kind.</summary>
public interface IMakes<out T> where T : class
{
    /// <returns>Null when there can't be one with this id.</returns>
    T? Make(Work work, Guid id);
}
