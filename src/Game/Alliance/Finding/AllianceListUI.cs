using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Alliance;

namespace Quendrix.Game.Alliance.Finding;

/// <summary>
/// The alliances of a channel: those with free places first. One that the club has asked to join stands above all, whatever its
/// channel.
/// </summary>
internal sealed class AllianceListUI : Column, IShowsModel
{
    private readonly Table<AllianceData> table = new(
        TableColumn<AllianceData>.Of(Localize("alliance"), 0, static () => new AllianceNode(),
            static (cell, alliance) => cell.Show(alliance)) with { Align = Align.Start, MostWidth = 800 },
        new(Localize("al_members"), 150, static alliance => $"{alliance.Member.Count}/{AllianceManager.LevelOf(alliance).Member}") { Style = Lettering.Medium },
        new(Localize("al_level_short"), 90, static alliance => $"{alliance.Level}") { Style = Lettering.Strong },
        new(Localize("score"), 100, static alliance => $"{alliance.GetAllianceScore()}") { IsSpare = true },
        new(Localize("al_takes"), 190, Takes) { IsSpare = true },
        TableColumn<AllianceData>.Of("", 230, static () => new JoinButton { Width = 210 }, static (button, alliance) => button.Alliance = alliance))
    {
        RowHeight = 88, RowClicked = static alliance => AllianceComparePopup.Open(alliance.ID), IsMarked = static alliance => alliance.ID == Club.AllianceID,
        WhenEmpty = new EmptyNote(Localize("al_channel_empty")),
    };

    private readonly Dictionary<string, List<AllianceData>> known = [];
    private ChannelData? shown;
    private AllianceData? asked;

    public AllianceListUI() => Add(table);

    /// <summary>With a request its alliance moves up, and another button comes to where the pointer is.</summary>
    public AnswerOnce Once { get; } = new();

    private static ClubData Club => UserManager.Instance.ClubData!;

    public void LookAgain()
    {
        if (shown is not null) Populatedata(shown);
    }

    public void Populatedata(ChannelData channel)
    {
        shown = channel;
        ShowModel();
        // What is known is shown at once, and what others have changed a moment later.
        NetworkController.Instance.GetAllianceMember(channel.Name).Quietly().Then(reply => known[channel.Name] = reply.AllianceList);
        if (Club.IsPendingRequestJoinAlliance && asked?.ID != Club.AllianceID)
            NetworkController.Instance.GetAlliance(Club.AllianceID, Club.ID).Quietly().Then(reply => asked = reply.Alliance);
    }

    public void ShowModel()
    {
        if (shown is null) return;
        var list = known.GetValueOrDefault(shown.Name, []).OrderBy(IsFull)
            .ThenByDescending(static alliance => IsFull(alliance) ? -alliance.Level : alliance.Level).ToList();
        var first = list.Find(static alliance => alliance.ID == Club.AllianceID) ?? (asked?.ID == Club.AllianceID ? asked : null);
        table.Items = first is null ? list : [first, .. list.Where(alliance => alliance.ID != first.ID)];
    }

    public static bool IsFull(AllianceData alliance) => alliance.Member.Count >= AllianceManager.LevelOf(alliance).Member;

    /// <summary>Nobody is below level 1, whatever a leader has entered.</summary>
    private static string Takes(AllianceData alliance) =>
        alliance.AutoAccept ? Localize("al_from_level", Math.Max(alliance.MinManagerLevelToJoin, 1)) : Localize("al_on_request");
}
