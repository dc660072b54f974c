using Quendrix.Engine;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Platform;
using Quendrix.Engine.Scenes;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Showcase;

/// <summary>Everything that pages are made of, to be seen and pressed, in English and Thai.</summary>
public sealed class ShowcaseScene : Scene
{
    private const string SceneName = "Showcase";

    private static bool isThai;

    private ShowcaseScene() => Children =
    [
        new PageGround(),
        new Row(28, new Insets(32, 0))
        {
            Place = Place.Top(112),
            Children =
            [
                new Label { Text = Say("Showcase", "ตู้โชว์"), Style = Lettering.Page, Grow = 1 },
                new TextButton(Say("ไทย", "English"), SwitchLanguage) { Weight = ButtonWeight.Outlined },
            ],
        },
        new Element
        {
            Place = Place.Inside(new Insets(32, 140, 32, 28)),
            Flow = new GridFlow { Columns = 3, Cell = new(600, 442), Spacing = 28 },
            Children = [new ButtonCard(), new ChoiceCard(), new TextCard(), new ListCard(), new PictureCard(), new MotionCard()],
        },
    ];

    /// <summary>In a window of its own.</summary>
    public static int Run() => GameProgram.Run("Quendrix Showcase", Open);

    public static void Open(Stage stage)
    {
        isThai = false;
        stage.Scenes.Register(SceneName, static () => new ShowcaseScene());
        stage.Scenes.Load(SceneName);
    }

    internal static string Say(string english, string thai) => isThai ? thai : english;

    private void SwitchLanguage()
    {
        isThai = !isThai;
        Stage!.Scenes.Load(SceneName);
    }
}
