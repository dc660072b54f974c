namespace Quendrix.Game.Net;

/// <summary>The reasons for a failure that the game finds itself, as keys of texts, and the way to tell any of them.</summary>
public static class ServerError
{
    public const string Incomplete = "error_incomplete_reply";
    public const string ConnectionLost = "error_connection_lost";

    private const string Title = "error_title";
    private const string General = "error_general";

    public static void Tell(Reply reply)
    {
        // The popup for a lost connection says it all.
        if (reply.Error == ConnectionLost) return;
        Ui.UIManager.inst?.SpawnPopup<Ui.Popups.MessagePopup>()?.Show(Localize(Title), Explain(reply));
    }

    /// <summary>The reason in words for the player.</summary>
    public static string Explain(Reply reply) =>
        Localize(Startup.LocalizationManager.Instance.HasText(reply.Error) ? reply.Error : General);
}
