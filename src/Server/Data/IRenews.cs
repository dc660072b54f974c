namespace Quendrix.Server.Data;

/// <summary>Gives records what has come to the game since they were made. Found by itself.</summary>
internal interface IRenews<in T> where T : class
{
    /// <returns>Whether something was missing.</returns>
    bool Renew(T record);
}
