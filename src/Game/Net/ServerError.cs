namespace Quendrix.Game.Net;

/// <summary>The reasons for a failure that the game finds itself, as keys of texts, and the way to tell any of them.</summary>
public static class ServerError
{
    public const string Incomplete = "error_incomplete_reply";
    public const string ConnectionLost = "error_connection_lost";

    /// <summary>The server's word for a club that plays on another device now.</summary>
    public const string MovedAway = "error_moved_away";

    private const string Title = "error_title";
    private const string General = "error_general";

    public static void Tell(Reply reply)
    {
        // These have a popup of their own, which ends in a restart.
        if (reply.Error is ConnectionLost or MovedAway) return;
        Ui.UIManager.inst?.SpawnPopup<Ui.Popups.MessagePopup>()?.Show(Localize(Title), Explain(reply));
    }

    /// <summary>The reason in words for the player.</summary>
    public static string Explain(Reply reply) =>
        Localize(Startup.LocalizationManager.Instance.HasText(reply.Error) ? reply.Error : General);
}
