using Newtonsoft.Json;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Platform;
using Quendrix.Game.Core;
using Quendrix.Game.Home.Menu;
using Quendrix.Game.Home.TopBar;
using Quendrix.Game.Tutorial.Guiding;
using Quendrix.Game.Tutorial.Steps;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Flights;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Tutorial.Help;

/// <summary>
/// Explains each page once, when a new manager first comes there. Whoever has managed before, on this machine or another, and whoever
/// wanted no tutorial, is left alone.
/// </summary>
public sealed class PageHelp : Node, IEachFrame, IExplainsPages
{
    private const string currentUserID = nameof(currentUserID);

    /// <summary>Whoever has found the menu himself needs no guide to it.</summary>
    private const string MenuTopic = "Menu";

    private const float LongestWelcome = 10;

    /// <summary>An answer may lead to another page, of which there is something to say.</summary>
    private const float LongestPause = 2;

    private readonly Dictionary<string, HelpTopic> waiting = [];
    private Dictionary<string, HelpTopic> topics = [];
    private HelpTopic? topic;
    private PageGuide? guide;
    private TutorialMachine? machine;
    private Element? subject;
    private float rested;

    private static string User => UserManager.Instance.UserData!.ID.ToString();

    private static MainMenu Menu => TopMenu.Instance!.Menu;

    private Preferences Preferences => Stage!.Services.Preferences;

    public void EachFrame(float seconds)
    {
        if (guide is not null)
        {
            if (machine!.IsAtEnd || IsLeadingAway || subject.OrNull() is not { IsShown: true } place) End();
            else guide.Active = !IsCovered(place);
            return;
        }
        rested = Stage!.Pointer.IsDown ? 0 : rested + seconds;
        if (Menu.IsMainMenuShown && waiting.ContainsKey(MenuTopic)) Take(MenuTopic);
        if (waiting.Count == 0 || IsBusy() || FindSubject() is not { } found) return;
        rested = 0;
        Begin(found);
    }

    /// <summary>A match has begun meanwhile, and closed where she leads to.</summary>
    private bool IsLeadingAway => topic is { LeadsAway: true } && Menu.CurrentPage == Page.Live;

    public bool Knows(BaseContentCanvas page) => TopicsOf(page).Any();

    /// <summary>Once more, for whoever asks.</summary>
    public void Explain(BaseContentCanvas page)
    {
        foreach (var (name, topic) in TopicsOf(page).ToList()) waiting[name] = topic;
    }

    /// <summary>Before the main scene writes down that the tutorial is done.</summary>
    protected override void OnCreated()
    {
        topics = JsonConvert.DeserializeObject<Dictionary<string, HelpTopic>>(Stage!.Services.Assets.ReadText("data/help.json"))!;
        if (!TutorialManager.Instance.IsTutorialCompleted && !Knows(User)) Welcome(topics.Keys);
        if (!Knows(User)) return;
        foreach (var (name, topic) in topics)
            if (!topic.IsOnlyAsked && !Preferences.Has(KeyOf(name))) waiting[name] = topic;
    }

    private IEnumerable<KeyValuePair<string, HelpTopic>> TopicsOf(BaseContentCanvas page) =>
        topics.Where(topic => page.All<Element>(includeHidden: false).Prepend(page).Any(topic.Value.IsAbout));

    private static string KeyOf(string topic) => $"was{topic}TutorialPlayed";

    private static bool IsCovered(Element subject) =>
        UIManager.inst!.Popups.LastOrDefault(static popup => popup.IsShown) is { } popup && !subject.IsBelow(popup);

    private bool Knows(string user) => Preferences.GetText(currentUserID) == user;

    private void Welcome(IEnumerable<string> topics)
    {
        Preferences.Set(currentUserID, User);
        ResetTutorial(topics);
        if (!TutorialManager.Instance.SkipTutorial) KeepQuiet(LongestWelcome);
    }

    /// <summary>What was explained to somebody else on this machine is new to him. A manager who wanted no tutorial knows it all.</summary>
    private void ResetTutorial(IEnumerable<string> topics)
    {
        foreach (var key in topics.Select(KeyOf))
            if (TutorialManager.Instance.SkipTutorial) Preferences.Set(key, "true");
            else Preferences.Delete(key);
    }

    /// <summary>Popups that nobody asked for come once she has said what she wanted, or had the time to.</summary>
    private void KeepQuiet(float seconds)
    {
        UIManager.inst!.SetSpeaking(this, isOn: true);
        After(seconds, () => UIManager.inst!.SetSpeaking(this, guide is not null), nameof(KeepQuiet));
    }

    /// <summary>He has something in hand, or in sight that he wants to see to its end.</summary>
    private bool IsBusy() =>
        Menu.IsMainMenuShown || Stage!.Keyboard.TextTarget is not null || UIManager.inst!.First<FloatFlying>() is { IsFlying: true };

    private Element? FindSubject() => Stage!.Nodes(includeHidden: false).OfType<Element>()
        .FirstOrDefault(element => waiting.Any(topic => IsDue(topic.Key) && topic.Value.IsAbout(element)) && element.IsShown && !IsCovered(element));

    private bool IsDue(string topic) => rested >= waiting[topic].Rest && !(waiting[topic].LeadsAway && Menu.HoldsWork);

    private void Take(string topic)
    {
        waiting.Remove(topic);
        Preferences.Set(KeyOf(topic), "true");
    }

    private void Begin(Element found)
    {
        (var name, topic) = waiting.First(topic => topic.Value.IsAbout(found));
        Take(name);
        subject = found;
        UIManager.inst!.SetSpeaking(this, isOn: true);
        // A press beside a popup ends her words first, not both at once.
        UIManager.inst.ClosesByPressOutside = false;
        guide = Add(new PageGuide { Left = End });
        machine = Add(new TutorialMachine(new TutorialScript(topic.Steps), guide));
    }

    private void End()
    {
        machine?.Destroy();
        guide?.Destroy();
        (machine, guide, subject, topic) = (null, null, null, null);
        UIManager.inst!.ClosesByPressOutside = true;
        KeepQuiet(LongestPause);
    }
}
