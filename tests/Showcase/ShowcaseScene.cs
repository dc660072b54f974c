using Quendrix.Engine;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Platform;
using Quendrix.Engine.Scenes;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Pages;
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
                new Label { Text = Say("Showcase", "ตู้โชว์"), Style = Lettering.Page }, new PaginationPanel(), new Gap(),
                new TextButton(Say("ไทย", "English"), SwitchLanguage) { Weight = ButtonWeight.Outlined },
            ],
        },
        new ShowcasePage(),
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
