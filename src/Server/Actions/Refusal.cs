namespace Quendrix.Server.Actions;

/// <summary>The answer is no, and nothing changes.</summary>
/// <param name="error">The key of a text for the player, or a note for whoever wrote the request.</param>
/// <param name="details">Its members are further keys of the reply, as the code of an error.</param>
public sealed class Refusal(string error, object? details = null) : Exception(error)
{
    public object? Details => details;

    public static void If(bool wrong, string error)
    {
        if (wrong) throw new Refusal(error);
    }
}
