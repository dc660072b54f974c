using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Social.Rating;

/// <summary>Takes a choice or a few words of a player, and writes them to those who make the game.</summary>
public sealed class RateUsImprovementPopup : BasePopup
{
    private const int LongestComment = 500;

    /// <summary>For the readers of the letter, whatever the player's language is.</summary>
    private static readonly string[] Suggestions =
        ["My match is coming up. I don't have time to rate now.", "The game runs very slow.", "The game does not feel balanced; needs a lot of improvement."];

    private readonly CheckBox[] choices =
    [
        .. Enumerable.Range(1, Suggestions.Length).Select(static number => new CheckBox(Localize($"rate_us_improve_choice{number}"))),
    ];
    private readonly InputField comment = new()
    {
        IsMultiline = true, CharacterLimit = LongestComment, Placeholder = Localize("rate_us_improve_place_holder"), Height = 190,
    };
    private readonly Label counter = new() { Style = Lettering.Small, TextAlign = Align.End };
    private readonly TextButton sendButton;

    public RateUsImprovementPopup()
    {
        Frame = new PopupFrame(Localize("rate_us_improve_title"), width: 900)
        {
            Body = [.. choices, comment, counter], Foot = [new Gap(), sendButton = new TextButton(Localize("rate_us_improve_send"), Send)],
        };
        foreach (var choice in choices) choice.Changed.Add(isOn => Choose(choice, isOn));
        comment.Changed.Add(_ => Refresh());
        Refresh();
    }

    /// <summary>One at most.</summary>
    private void Choose(CheckBox chosen, bool isOn)
    {
        if (isOn)
            foreach (var other in choices.Where(choice => choice != chosen)) other.SetSilently(false);
        Refresh();
    }

    private void Refresh()
    {
        sendButton.Interactable = comment.Text.Length > 0 || choices.Any(static choice => choice.IsOn);
        counter.Text = $"{comment.Text.Length}/{LongestComment}";
    }

    private void Send()
    {
        var chosen = Array.FindIndex(choices, static choice => choice.IsOn);
        Dismiss();
        var isOpen = SupportMail.Write("Rate us information", $"""
            Selected Choice:
            {(chosen < 0 ? "-" : Suggestions[chosen])}

            Suggestion:
            {(comment.Text.Length > 0 ? comment.Text : "-")}
            """);
        if (isOpen) UIManager.inst!.Show(new MessagePopup(Localize("rate_us_improve_title"), Localize("rate_us_result_thank_you")));
    }
}
