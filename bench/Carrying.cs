using System.Numerics;
using BenchmarkDotNet.Attributes;
using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Squad;
using Quendrix.Game.Ui.Carrying;
using Quendrix.Game.Ui.Scenes;
using Quendrix.Harness;
using Quendrix.Model.Account;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Model.Squad.SquadValidation;
using Quendrix.Model.Wire;
using SkiaSharp;

namespace Quendrix.Bench;

/// <summary>Carries a shirt in circles over the full field of the squad page, past other shirts and empty positions.</summary>
[InProcess]
public class Carrying
{
    private const float Radius = 300;
    private const float Step = 0.05f;

    private readonly SKCanvas canvas = new(new SKBitmap(1920, 1080));
    private HeadlessWindow window = null!;
    private Vector2 middle;
    private float angle;

    [GlobalSetup]
    public void Open()
    {
        window = new HeadlessWindow();
        UserManager.Instance.UserData = new UserData { TutorialCheckPoint = UserData.TutorialDone };
        UserManager.Instance.ClubData = new ClubData { ClubLevel = 1 };
        DataManager.Instance.Load(new LoginReply
        {
            BaseCA = 600, QualityStarPercentRange = 20,
            PositionData = [.. FieldPosition.All.Select(static position => new PositionData { Name = position.Name, PositionKey = position.Key })],
        });
        UserManager.Instance.SquadData = SquadBuilder.Build(Enumerable.Range(1, 25).Select(Player), DateTime.UnixEpoch);
        window.Stage.Scenes.Register(nameof(SquadScene), static () => new SquadScene());
        window.Stage.Scenes.Load(nameof(SquadScene));
        window.Pass(1);
        var shirt = (Element)window.Stage.Find("Wicket Keeper")!;
        middle = window.Stage.Pointer.ToScreen(((Element)window.Stage.Find("Silly Point")!).WorldRect.Center);
        window.Grab(shirt);
        window.Pass(0.3f);
        if (!window.Find<CarryArea>().IsCarrying) throw new InvalidOperationException("Nothing is carried.");
        window.Stage.Picture.Draw(canvas);
    }

    [Benchmark]
    public void Frame()
    {
        angle += Step;
        window.Stage.Pointer.Move(middle + Radius * new Vector2(MathF.Cos(angle), MathF.Sin(angle)));
        window.Frames(1);
        window.Stage.Picture.Draw(canvas, isOverLast: true);
    }

    [GlobalCleanup]
    public void Close() => window.Dispose();

    private static PlayerData Player(int number) => new()
    {
        ID = Guid.NewGuid(), FirstName = "N", LastName = $"Player {number}", ShirtNumber = number, CA = 900 - 10 * number, Condition = 60 + number,
        Morale = 70, Role = number % 2 == 0 ? "BL" : "BT", Nationality = "IND",
    };

    private sealed class SquadScene : GameScene
    {
        public SquadScene() => Add(new SquadTeam());
    }
}
