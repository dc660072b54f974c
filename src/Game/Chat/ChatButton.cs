using Quendrix.Engine;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Game.Chat.Hub;
using Quendrix.Game.Chat.Talks;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Scenes;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Chat;

/// <summary>Opens and closes the chat, and tells how much is new there.</summary>
internal sealed class ChatButton : BarButton, IOneOfAKind
{
    private const float BarHeight = 112;

    private Element? place;

    public ChatButton() : base("chat", static () => { })
    {
        Weight = ButtonWeight.Main;
        Clicked.Add(Toggle);
    }

    /// <summary>It is made when it is first opened, beside the page and below the top bar.</summary>
    private ChatContentUI Panel
    {
        get
        {
            place ??= Nearest<GameScene>()!.Add(new Element { Place = Place.Inside(new Insets(0, BarHeight, 0, 0)), Children = [new ChatContentUI()] });
            return place.First<ChatContentUI>()!;
        }
    }

    /// <summary>Opens the talk with a friend, from anywhere.</summary>
    /// <param name="text">What the manager could say. It stands in the field, and he may change it.</param>
    public static void WriteTo(Guid friend, string text = "") => ChatTalks.Instance.Find(friend, talk =>
    {
        if (text.Length > 0) talk.Draft = text;
        Stage.Current.The<ChatButton>()?.Panel.OpenTalk(talk);
    });

    protected override void OnCreated()
    {
        base.OnCreated();
        ChatTalks.Instance.Changed += ShowNews;
        _ = PackRequests.Instance;
        LocalizationManager.Instance.OnLanguageChange += Forget;
    }

    protected override void OnStarted() => ChatHubManager.Instance.ConnectChat();

    protected override void OnDestroyed()
    {
        if (ChatTalks.HasInstance) ChatTalks.Instance.Changed -= ShowNews;
        if (LocalizationManager.HasInstance) LocalizationManager.Instance.OnLanguageChange -= Forget;
        base.OnDestroyed();
    }

    private void ShowNews() => News = ChatTalks.Instance.Unread is > 0 and var unread ? unread : null;

    private void Toggle()
    {
        if (Panel.IsOpen) Panel.Close();
        else Panel.OpenWhereNewsAre();
    }

    /// <summary>It was made in another language.</summary>
    private void Forget()
    {
        place?.Destroy();
        place = null;
    }
}
