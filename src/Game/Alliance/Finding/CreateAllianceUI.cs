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
    private const string ChannelFull = "error_alliance_channel_full";
    private static readonly string[] WrongMessage = ["error_alliance_message", "error_alliance_message_words", "chat_refused_accents"];

    private readonly Field channelField;
    private readonly Field messageField;
    private readonly AllianceForm form;
    private readonly DropDown channel = new();
    private readonly Label channelNote = new() { Style = Lettering.Small, Wraps = true };
    private readonly MessageField message = new();
    private readonly TextButton createButton;
    private List<ChannelData> channels = [];

    public CreateAllianceUI(List<ChannelData> known, ChannelData? chosen)
    {
        createButton = new TextButton(Localize("al_found"), () => Ask(channels[channel.Chosen - 1].Name))
        {
            Cost = new Amount(UIManager.IconType.Token, Fee),
        };
        channelField = new Field(Localize("al_channel"), new Column(6) { Children = [channel, channelNote] });
        messageField = new Field(Localize("al_message"), message);
        form = new AllianceForm(alliance: null) { Changed = ShowState };
        Frame = new PopupFrame(Localize("al_found_title"), width: 860)
        {
            Body = [form, channelField, messageField],
            Foot = [new Gap(), new TextButton(Localize("cancel"), Dismiss) { Weight = ButtonWeight.Outlined }, createButton],
        };
        channel.Changed.Add(_ => ShowChannel());
        Offer(known, chosen);
    }

    /// <summary>A message that was written isn't thrown away by a press beside it.</summary>
    public override void Dismiss()
    {
        if (message.Text.Length > 0) ConfirmPopup.Ask(Localize("al_discard_title"), Localize("al_discard_info"), base.Dismiss);
        else base.Dismiss();
    }

    private static int Fee => DataManager.Instance.AllianceConfigHelper.GetCreateFee();

    private void ShowState()
    {
        createButton.Interactable = form.IsNameUsable && channel.Chosen > 0;
        // Whoever is found by nobody needn't care for neighbours.
        channelNote.Active = form.IsPublic;
    }

    /// <param name="wanted">Null, or full: the one with fewest alliances is proposed.</param>
    private void Offer(List<ChannelData> found, ChannelData? wanted)
    {
        channels = found;
        channel.Options = ChannelOption.Of(channels);
        var open = wanted is not null && !ChannelOption.IsFull(wanted) ? wanted
            : channels.Where(static one => !ChannelOption.IsFull(one)).MinBy(static one => one.AllianceList.Count);
        channel.Chosen = open is null ? 0 : channels.IndexOf(open) + 1;
        ShowChannel();
    }

    /// <summary>Among few others an alliance is found more easily.</summary>
    private void ShowChannel()
    {
        var settings = DataManager.Instance.AllianceConfigHelper;
        var taken = channels.ElementAtOrDefault(channel.Chosen - 1)?.AllianceList.Count * 100 / settings.GetMaxAlliancePerChannel();
        channelField.Problem = "";
        channelNote.Text = taken is null ? "" : Localize(taken <= settings.GetChannelPopulationPercentLow() ? "channel_low" : "channel_high");
        ShowState();
    }

    private void Ask(string channelName)
    {
        if (Purse.CheckTokens(Fee)) UIManager.inst!.Show(new ConfirmCreateAlliancePopup(form, channelName, Fee, () => Create(channelName)));
    }

    private void Create(string channelName)
    {
        messageField.Problem = "";
        AllianceManager.Instance.CreateAlliance(
            channelName, form.AllianceName, message.Text, form.IsPublic, form.AutoAccept, form.Level, base.Dismiss, Refuse);
    }

    /// <summary>The reason stands where it can be mended. Others may have been faster: the channel is full by now, or somebody has the name.</summary>
    private void Refuse(string error)
    {
        var full = channels[channel.Chosen - 1].Name;
        if (WrongMessage.Contains(error)) messageField.Problem = ServerError.Explain(error);
        else if (error != ChannelFull) form.Refuse(error);
        else NetworkController.Instance.GetAvailableChannel().WithLoader().Then(reply =>
        {
            Offer([.. reply.AvailableChannel.OrderBy(static one => one.Name, StringComparer.InvariantCultureIgnoreCase)], wanted: null);
            channelField.Problem = Localize("al_channel_filled", full);
        });
    }
}
