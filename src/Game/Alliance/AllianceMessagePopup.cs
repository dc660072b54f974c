using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Alliance;

/// <summary>The word that the leaders have for everybody.</summary>
internal sealed class AllianceMessagePopup : BasePopup
{
    private readonly InputField message = MakeField();

    public AllianceMessagePopup()
    {
        message.Text = AllianceManager.Instance.AllianceData!.Description;
        var counter = new Label { Style = Lettering.Small };
        message.Changed.Add(_ => ShowLength(message, counter));
        ShowLength(message, counter);
        Frame = new PopupFrame(Localize("al_message"))
        {
            Body = [message, counter],
            Foot = [new Gap(), new TextButton(Localize("cancel"), Dismiss) { Weight = ButtonWeight.Outlined }, new TextButton(Localize("save"), Save)],
        };
    }

    /// <summary>Takes a message as long as the server does.</summary>
    public static InputField MakeField() => new()
    {
        CharacterLimit = DataManager.Instance.AllianceConfigHelper.GetRecruitMessageLimit(), Placeholder = Localize("al_message_hint"),
        Checks = { static letter => EmojiFilter.IsEmoji(letter) ? null : letter },
    };

    public static void ShowLength(InputField field, Label counter)
    {
        counter.Text = $"{field.Text.Length}/{field.CharacterLimit}";
        counter.Style = Lettering.Small with { Color = field.Text.Length < field.CharacterLimit ? Ink.Soft : ColorPalette.Font.notice_red };
    }

    private void Save()
    {
        if (message.Text.Trim() != AllianceManager.Instance.AllianceData?.Description) AllianceManager.Instance.ChangeAllianceDescription(message.Text);
        Dismiss();
    }
}
