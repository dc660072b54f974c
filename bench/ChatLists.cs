using BenchmarkDotNet.Attributes;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Chat.Box;
using Quendrix.Game.Chat.Talks;
using Quendrix.Game.Core;
using Quendrix.Harness;
using Quendrix.Model.Account;
using Quendrix.Model.Chat;
using SkiaSharp;

namespace Quendrix.Bench;

/// <summary>Opens a talk, and scrolls it. A thousand messages may cost no more than twenty.</summary>
[InProcess]
public class ChatLists
{
    private const float Step = 30;

    private readonly SKCanvas canvas = new(new SKBitmap(1920, 1080));
    private HeadlessWindow window = null!;
    private ChatBoxUI box = null!;
    private float step = Step;

    [Params(20, 1000)]
    public int Messages { get; set; }

    [GlobalSetup]
    public void Begin()
    {
        window = new HeadlessWindow();
        UserManager.Instance.UserData = new UserData { TutorialCheckPoint = UserData.TutorialDone };
        UserManager.Instance.ClubData = new ClubData { ID = Guid.NewGuid(), JoinedAlliance = true };
        Open();
    }

    [Benchmark]
    public void Open()
    {
        box?.Destroy();
        ChatTalks.Instance.Alliance.Replace(Enumerable.Range(0, Messages).Select(Message));
        box = window.Stage.Kept.Add(new ChatBoxUI(ChatTalks.Instance.Alliance) { Place = Place.Right(740) });
        Show();
    }

    [Benchmark]
    public void Scroll()
    {
        var view = box.First<ScrollView>()!;
        if (view.VerticalPosition is <= 0 or >= 1) step = view.VerticalPosition >= 1 ? Step : -Step;
        view.Offset += new System.Numerics.Vector2(0, step);
        Show();
    }

    [GlobalCleanup]
    public void Close() => window.Dispose();

    private void Show()
    {
        window.Frames(1);
        window.Stage.Picture.Draw(canvas);
    }

    private static ChatHubMessageBase Message(int number) => new ChatHubTextMessage
    {
        SenderClubID = new Guid(number % 7, 0, 0, new byte[8]), SenderManagerName = "Priya Nair", SenderClubName = "Kochi Pelicans",
        Date = new DateTime(2026, 3, 1, 9, 0, 0, DateTimeKind.Utc).AddMinutes(number * 20), TextMessage = string.Concat(Enumerable.Repeat("Good luck tonight, everybody! ", 1 + number % 4)),
    };
}
