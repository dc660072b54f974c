using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Reports.Older;

/// <summary>Everybody who came, each with a button that thanks him once.</summary>
public sealed class SendThanksPopup : BasePopup
{
    private readonly List<TextButton> buttons = [];

    public SendThanksPopup(IEnumerable<Supporter> supporters)
    {
        Frame = new PopupFrame(Localize("send_thanks"), width: 900)
        {
            Body = [.. supporters.Select(MakeRow)],
            Foot = [new Gap(), new TextButton(Localize("send_all_thanks"), () => buttons.ForEach(SetSent))],
        };
    }

    private static void SetSent(TextButton button) => (button.Text, button.Interactable) = (Localize("already_sent"), false);

    private SupporterReportNode MakeRow(Supporter supporter)
    {
        TextButton button = null!;
        button = new TextButton(Localize("send_thanks"), () => SetSent(button)) { Weight = ButtonWeight.Outlined, Width = 260 };
        buttons.Add(button);
        return new SupporterReportNode(supporter, button);
    }
}
