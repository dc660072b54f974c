using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Chat;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance;

namespace Quendrix.Game.Alliance.Finding;

/// <summary>Founds an alliance: its name, whom it takes, where it speaks and what it says of itself.</summary>
internal sealed class CreateAllianceUI : BasePopup
{
    private readonly List<ChannelData> channels;
    private readonly AllianceForm form;
    private readonly DropDown channel = new();
    private readonly Label channelNote = new() { Style = Lettering.Small, Wraps = true };
    private readonly MessageField message = new();
    private readonly TextButton createButton;

    public CreateAllianceUI(List<ChannelData> channels, ChannelData? chosen)
    {
        this.channels = channels;
        channel.Options = ChannelOption.Of(channels);
        var open = chosen is not null && !ChannelOption.IsFull(chosen) ? chosen : channels.Where(static one => !ChannelOption.IsFull(one)).MinBy(static one => one.AllianceList.Count);
        channel.Chosen = open is null ? 0 : channels.IndexOf(open) + 1;
        createButton = new TextButton(Localize("al_found"), () => Ask(channels[channel.Chosen - 1].Name)) { Cost = new Amount(UIManager.IconType.Token, Fee) };
        form = new AllianceForm(alliance: null) { Changed = ShowButton };
        Frame = new PopupFrame(Localize("al_found_title"), width: 860)
        {
            Body = [form, new Field(Localize("al_channel"), new Column(6) { Children = [channel, channelNote] }), new Field(Localize("al_message"), message)],
            Foot = [new Gap(), new TextButton(Localize("cancel"), Dismiss) { Weight = ButtonWeight.Outlined }, createButton],
        };
        channel.Changed.Add(_ => ShowChannel());
        ShowChannel();
    }

    private static int Fee => DataManager.Instance.AllianceConfigHelper.GetCreateFee();

    private void ShowButton() => createButton.Interactable = form?.IsNameLongEnough == true && channel.Chosen > 0;

    /// <summary>Among few others an alliance is found more easily.</summary>
    private void ShowChannel()
    {
        var settings = DataManager.Instance.AllianceConfigHelper;
        var taken = channels.ElementAtOrDefault(channel.Chosen - 1)?.AllianceList.Count * 100 / settings.GetMaxAlliancePerChannel();
        channelNote.Text = taken is null ? "" : Localize(taken <= settings.GetChannelPopulationPercentLow() ? "channel_low" : "channel_high");
        ShowButton();
    }

    private void Ask(string channelName)
    {
        if (Purse.CheckTokens(Fee)) UIManager.inst!.Show(new ConfirmCreateAlliancePopup(form, channelName, Fee, () => Create(channelName)));
    }

    private void Create(string channelName) => AllianceManager.Instance.CreateAlliance(channelName, form.AllianceName, message.Text, form.IsPublic,
        form.AutoAccept, form.Level,
        Dismiss, error => form.NameProblem = ServerError.Explain(error));
}
