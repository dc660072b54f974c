using System.Globalization;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Debug.Chat.Window;

/// <summary>A chat of another kind than the game's: one list for all talks, with links, beside it the people and the settings.</summary>
internal sealed class ChatWindow : BasePopup
{
    private readonly ChatPanel panel = new() { WordFilters = WordFilter.Of(ProhibitedWordManager.Instance.Words.Words) };
    private readonly CheckBox languageFilter = new("Filter words") { IsOn = true };
    private readonly CheckBox autoHide = new("Fade after seconds");
    private readonly CheckBox withTime = new("Tell the time");
    private readonly InputField delay = new() { Text = "10" };

    public ChatWindow()
    {
        languageFilter.Changed.Add(isOn => panel.EnableLanguageFilter = isOn);
        autoHide.Changed.Add(isOn => panel.AutoFadeOut = isOn);
        delay.Changed.Add(UpdateFadeDelay);
        var format = panel.MessageFormat;
        withTime.Changed.Add(isOn => panel.MessageFormat = isOn ? $"{{Timestamp}} {format}" : format);
        Frame = Bench.Of("Chat window", panel, new SocialUI(panel) { Grow = 1 }, languageFilter, withTime, autoHide, delay);
    }

    /// <summary>What isn't a number changes nothing.</summary>
    private void UpdateFadeDelay(string text)
    {
        if (float.TryParse(text, CultureInfo.InvariantCulture, out var seconds) && seconds >= 0) panel.AutoFadeDelay = seconds;
    }
}
