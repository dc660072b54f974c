using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Alliance;

namespace Quendrix.Game.Alliance.Finding;

/// <summary>For a club without an alliance: those of each channel, a place for an invite key, and the way to found one.</summary>
internal sealed class EmptyAllianceContent : Element, IShowsModel
{
    private const float HighestList = 1300;

    private readonly Card card;
    private readonly Column channelRow = new();
    private readonly Column note = new() { Grow = 1 };
    private readonly TextButton createButton = new(Localize("al_found")) { Weight = ButtonWeight.Gold };
    private readonly AllianceListUI list = new() { Grow = 1, Active = false };
    private List<ChannelData> channels = [];
    private InnerTabs? tabs;

    public EmptyAllianceContent()
    {
        Place = Place.Fill;
        createButton.Clicked.Add(OpenCreateAlliance);
        Add(new BarLine(Localize("al_find")));
        Add(card = new Card
        {
            Place = BaseContentCanvas.TopOfRoom, HighestHeight = HighestList,
            Title = Localize("al_find_title"),
            Body = [channelRow, list, note],
            Foot = [new InviteKeyRow(), new Gap(), createButton],
        });
    }

    private static ClubData Club => UserManager.Instance.ClubData!;

    /// <summary>A manager who has left an alliance waits before the next one.</summary>
    private static DateTime EndOfPause => Club.LastJoinedAlliance.AddDays(DataManager.Instance.AllianceConfigHelper.GetPenaltyPeriod());

    private static int MinLevel => DataManager.Instance.AllianceConfigHelper.GetMinManagerLevel();

    public void ShowModel()
    {
        var isAllowed = Club.ManagerLevel >= MinLevel;
        createButton.Interactable = isAllowed;
        createButton.Text = isAllowed ? Localize("al_found") : Localize("al_found_from_level", MinLevel);
        card.Note = DataManager.Instance.ServerTime < EndOfPause ? Localize("al_join_again", AllianceTexts.Until(EndOfPause)) : "";
    }

    protected override void OnShown()
    {
        base.OnShown();
        LoadChannels();
    }

    /// <summary>An answer may have come too.</summary>
    private void LookAgain()
    {
        AllianceManager.Instance.Refresh();
        LoadChannels();
    }

    private void LoadChannels()
    {
        if (channels.Count == 0) Show(new Loading());
        NetworkController.Instance.GetAvailableChannel()
            .Otherwise(_ => Show(new EmptyNote(Localize("al_list_failed"), new TextButton(Localize("ask_again"), LoadChannels))))
            .Then(reply => Show([.. reply.AvailableChannel.OrderBy(static channel => channel.Name, StringComparer.InvariantCultureIgnoreCase)]));
    }

    /// <summary>The channel that was looked at stays; at first it is the one with most alliances.</summary>
    private void Show(List<ChannelData> found)
    {
        var last = channels.ElementAtOrDefault(tabs?.Chosen ?? -1)?.Name ?? found.MaxBy(static channel => channel.AllianceList.Count)?.Name;
        channels = found;
        tabs = new InnerTabs(found.Select(static channel => channel.Name));
        tabs.SetSilently(Math.Max(0, found.FindIndex(channel => channel.Name == last)));
        tabs.Changed.Add(index => list.Populatedata(channels[index]));
        channelRow.DestroyChildren();
        channelRow.Add(new Row(padding: new Insets(0, 0, 28, 0))
        {
            Children = [tabs, new Gap(), new IconButton("refresh", LookAgain, size: 52) { Weight = ButtonWeight.Outlined, Hint = Localize("al_look_again") }],
        });
        (list.Active, note.Active) = (true, false);
        list.Populatedata(channels[tabs.Chosen]);
    }

    private void Show(Element inPlaceOfList)
    {
        note.DestroyChildren();
        note.Add(inPlaceOfList);
        (list.Active, note.Active) = (false, true);
    }

    /// <summary>Nobody fills in the form only to hear that he has to wait.</summary>
    private void OpenCreateAlliance()
    {
        if (Club.IsPendingRequestJoinAlliance) IPageMenu.Current?.ShowBackDropPopup(Localize("cant_join_al_case_have_join_request"));
        else if (DataManager.Instance.ServerTime < EndOfPause)
            IPageMenu.Current?.ShowBackDropPopup(Localize("cant_join_al_case_leave_penalty"));
        else UIManager.inst!.Show(new CreateAllianceUI(channels, channels.ElementAtOrDefault(tabs?.Chosen ?? -1)));
    }
}
