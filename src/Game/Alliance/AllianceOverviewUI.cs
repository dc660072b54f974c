using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Alliance;

namespace Quendrix.Game.Alliance;

/// <summary>
/// What the alliance is: its name, the captain's word, its fund and what the next level brings, and the key that lets others in.
/// </summary>
internal sealed class AllianceOverviewUI : Panel, IShowsModel
{
    private readonly Column body = new(18, new Insets(28, 22)) { Grow = 1 };
    private readonly Row head = new(22, new Insets(28, 0));
    private readonly Panel foot = new() { Height = 92, Fill = Surface.Foot, Flow = new RowFlow { Padding = new Insets(28, 0) } };

    public AllianceOverviewUI()
    {
        Fill = Surface.Card;
        Radius = 24;
        Shadow = Surface.CardShadow;
        ClipsChildren = true;
        Flow = new ColumnFlow();
        Children =
        [
            new Panel { Height = 172, Fill = Surface.Banner, Flow = new ColumnFlow { Vertical = Align.Center }, Children = [head] },
            body,
            foot,
        ];
    }

    private static AllianceManager Manager => AllianceManager.Instance;

    public void ShowModel()
    {
        if (Manager.AllianceData is not { } alliance) return;
        head.DestroyChildren();
        body.DestroyChildren();
        foot.DestroyChildren();
        ShowHead(alliance);
        body.Add(Message(alliance));
        body.Add(Fund(alliance));
        body.Add(NextLevel(alliance));
        foot.Active = alliance.AllianceKey.Length > 0;
        if (foot.Active) foot.Add(Key(alliance));
    }

    internal static void Copy(string key)
    {
        Engine.Stage.Current.Services.Desktop.ClipboardText = key;
        IPageMenu.Current?.ShowBackDropPopup(Localize("al_key_copied"));
    }

    private void ShowHead(AllianceData alliance)
    {
        var badge = head.Add(new AllianceBadge(120));
        badge.Set(alliance.Name, alliance.ID);
        head.Add(new Column(6, horizontal: Align.Start)
        {
            Width = 0, Grow = 1,
            Children =
            [
                new Label { Text = alliance.Name, Style = Lettering.Page with { Color = Ink.White, LineHeight = 0.9f }, SmallestSize = 22 },
                new Label
                {
                    Text = Localize("al_channel_score", alliance.Channel, alliance.GetAllianceScore()),
                    Style = Lettering.Note with { Color = Ink.Mint }, SmallestSize = Lettering.Smallest,
                },
                new Badge(36) { Text = Localize("al_level", alliance.Level), Color = Ink.Gold, TextColor = 0xFF3B2A00 },
            ],
        });
        if (Manager.Role == AllianceRole.Captain)
            head.Add(new IconButton("edit", static () => UIManager.inst!.Show(new EditAlliancePopup()), size: 52)
            {
                Name = "edit_alliance", Hint = Localize("al_edit"),
            });
    }

    /// <summary>The captain speaks, in the words of whoever leads.</summary>
    private static Row Message(AllianceData alliance)
    {
        var captain = Manager.GetmemberInfo(alliance.Captain);
        var emblem = new ClubEmblem(56) { Club = new ClubInfoData { ID = alliance.Captain, Name = captain?.ClubName, EmblemData = captain?.ActiveEmblem } };
        var text = alliance.Description.Length > 0 ? alliance.Description : Localize("al_no_message");
        var row = new Row(14, vertical: Align.Start)
        {
            Children =
            [
                emblem,
                new Panel
                {
                    Width = 0, Grow = 1, Fill = Surface.Head, Radius = 16, Flow = new ColumnFlow { Spacing = 4, Padding = new Insets(18, 12) },
                    Children =
                    [
                        new Label { Text = text, Style = Lettering.Body with { Size = 24, LineHeight = 0.9f }, Wraps = true },
                        new Label
                        {
                            Text = Localize("al_says_captain", captain?.ManagerName ?? ""), Style = Lettering.Print with { LineHeight = 0.9f },
                            Wraps = true,
                        },
                    ],
                },
            ],
        };
        if (Manager.IsLeader)
            row.Add(new IconButton("edit", static () => UIManager.inst!.Show(new AllianceMessagePopup()), size: 52)
            {
                Name = "edit_message", Weight = ButtonWeight.Outlined, Hint = Localize("al_message"),
            });
        return row;
    }

    private static Column Fund(AllianceData alliance)
    {
        var next = AllianceManager.NextLevelOf(alliance);
        var fund = new Column(8)
        {
            Children =
            [
                new Row(12)
                {
                    Children =
                    [
                        new Amount(UIManager.IconType.Fund, ((decimal)alliance.Fund).FormatNumberToMillions(isPositiveOnly: false)) { Style = Lettering.Title },
                        new Label { Text = Localize("al_in_fund"), Style = Lettering.Note, Width = 0, Grow = 1, SmallestSize = Lettering.Smallest },
                    ],
                },
            ],
        };
        if (next is null) return fund;
        fund.First<Row>()!.Add(new Label
        {
            Text = Localize("al_of_fund", ((decimal)next.FundRequired).FormatNumberToMillions(isPositiveOnly: true)), Style = Lettering.Note,
        });
        fund.Add(new Meter { Value = (float)alliance.Fund / next.FundRequired });
        return fund;
    }

    private static Element NextLevel(AllianceData alliance)
    {
        if (AllianceManager.NextLevelOf(alliance) is not { } next) return new Remark(Localize("alliance_fully_upgrade"));
        var now = AllianceManager.LevelOf(alliance);
        var box = new Panel
        {
            Fill = Surface.Good, Radius = 16, Flow = new ColumnFlow { Spacing = 8, Padding = new Insets(20, 16) },
            Children =
            [
                new Label { Text = Localize("al_level_brings", next.Level), Style = Lettering.Strong with { Size = 24, Color = Ink.Green } },
                Change("al_members", now.Member, next.Member), Change("al_vice_captains", now.ViceCaptian, next.ViceCaptian),
            ],
        };
        if (!Manager.IsLeader) return box;
        var cost = ((decimal)next.FundRequired).FormatNumberToMillions(isPositiveOnly: true);
        box.Add(new TextButton(Localize("al_upgrade"), Ask)
        {
            Cost = new Amount(UIManager.IconType.Fund, cost), Interactable = alliance.Fund >= next.FundRequired,
        });
        return box;

        void Ask() => ConfirmPopup.Ask(Localize("al_upgrade_title", next.Level), Localize("al_upgrade_info", cost), () => Manager.UpgradeAlliance(next.Level));
    }

    private static Row Change(string name, int from, int to) => new()
    {
        Active = from != to,
        Children =
        [
            new Label { Text = Localize(name), Style = Lettering.Body with { Size = 23 }, Width = 0, Grow = 1 },
            new Label { Text = $"{from} → {to}", Style = Lettering.Strong with { Size = 23, Color = Ink.Green } },
        ],
    };

    private static Row Key(AllianceData alliance)
    {
        var row = new Row(12)
        {
            Width = 0, Grow = 1,
            Children =
            [
                new Column
                {
                    Width = 0, Grow = 1,
                    Children =
                    [
                        new Label { Text = alliance.AllianceKey, Style = Lettering.Strong },
                        new Label
                        {
                            Text = Localize(!Manager.IsLeader ? "al_key" : alliance.showKeyToMember ? "al_key_for_members" : "al_key_for_leaders"),
                            Style = Lettering.Print, SmallestSize = Lettering.Smallest,
                        },
                    ],
                },
            ],
        };
        if (Manager.IsLeader)
        {
            var isShown = alliance.showKeyToMember;
            row.Add(new IconButton(isShown ? "eye" : "eye_off", () => Manager.ShowKeyToMembers(!isShown), size: 52)
            {
                Weight = ButtonWeight.Outlined, Hint = Localize(isShown ? "al_hide_key" : "al_show_key"),
            });
        }
        row.Add(new IconButton("copy", () => Copy(alliance.AllianceKey), size: 52) { Weight = ButtonWeight.Outlined, Hint = Localize("al_copy_key") });
        return row;
    }
}
