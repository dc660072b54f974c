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
        var texts = Startup.LocalizationManager.Instance;
        var message = texts.HasText(reply.Error) ? texts.GetText(reply.Error) : texts.GetText(General);
        Ui.UIManager.inst?.SpawnPopup<Ui.Popups.MessagePopup>()?.Show(texts.GetText(Title), message);
    }
}
