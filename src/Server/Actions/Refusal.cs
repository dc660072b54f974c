namespace Quendrix.Server.Actions;

/// <summary>The answer is no, and nothing changes.</summary>
/// <param name="error">The key of a text for the player, or a note for whoever wrote the request.</param>
public sealed class Refusal(string error) : Exception(error)
{
    public static void If(bool wrong, string error)
    {
        if (wrong) throw new Refusal(error);
    }
}
