using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Alliance;

/// <summary>Takes what the leaders have to say to everybody, as long as the server does, and counts the letters.</summary>
internal sealed class MessageField : Column
{
    private readonly Label counter = new();
    private readonly InputField input = new()
    {
        Name = "alliance_message", Placeholder = Localize("al_message_hint"),
        CharacterLimit = DataManager.Instance.AllianceConfigHelper.GetRecruitMessageLimit(),
        Clean = EmojiFilter.Remove,
    };

    public MessageField() : base(6)
    {
        Children = [input, counter];
        input.Changed.Add(_ => ShowLength());
        ShowLength();
    }

    public string Text
    {
        get => input.Text.Trim();
        set => input.Text = value;
    }

    private void ShowLength()
    {
        counter.Text = $"{input.Text.Length}/{input.CharacterLimit}";
        counter.Style = Lettering.Small with { Color = input.Text.Length < input.CharacterLimit ? Ink.Soft : ColorPalette.Font.notice_red };
    }
}
