using System.Reflection;
using Quendrix.Engine.Input;
using Quendrix.Engine.Text;
using Quendrix.Harness;

namespace Quendrix.Playthrough;

/// <summary>The game as players start it, with its own server and their saves.</summary>
public static class GameVisits
{
    private const string Home = "MainScene";

    public static int Run() => (int)Assembly.Load("Quendrix").EntryPoint!.Invoke(null, [Array.Empty<string>()])!;

    /// <summary>On a machine that never saw the game.</summary>
    public static void BeginClub(PlayedWindow window)
    {
        window.Pass(1.5f);
        window.Picture("game-1-logo");
        window.Key(Key.Enter);
        window.WaitFor("Skip");
        window.Press("Skip");
        window.Press("Skip", within: "ConfirmPopup");
        window.WaitFor("Confirm");
        window.Find<InputField>().Text = "";
        window.Type("Ada Moore", into: "InputField");
        window.Picture("game-2-name");
        window.Press("Confirm");
        window.WaitUntil(() => window.Stage.Scenes.ActiveName == Home);
        window.Pass(1);
        window.Picture("game-3-home");
    }

    /// <summary>The club is still there.</summary>
    public static void ComeBack(PlayedWindow window)
    {
        window.Pass(0.1f);
        window.Key(Key.Enter);
        window.WaitUntil(() => window.Stage.Scenes.ActiveName == Home);
    }

    /// <summary>Whoever comes back gets a reward, an invitation until he wants no more of them, and on later days an offer.</summary>
    public static void AnswerGreetings(PlayedWindow window)
    {
        const string decline = "Don't show this again";
        window.Pass(2);
        if (window.Shows("Claim"))
        {
            window.Picture("game-4-reward");
            window.Press("Claim");
            window.WaitUntil(() => !window.Shows("Claim"));
            window.Pass(2);
        }
        if (window.Shows(decline))
        {
            window.Press(decline);
            window.Press("close");
            window.Pass(2);
        }
        if (window.Shows("Not now")) window.Press("Not now");
    }
}
