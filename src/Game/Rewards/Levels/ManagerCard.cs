using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Nations;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Rewards.Levels;

/// <summary>Who the manager is, how far he has come, and what comes next.</summary>
internal sealed class ManagerCard : Panel, IShowsModel
{
    private readonly Image portrait = new() { Place = Place.Center(70, 70), SpriteName = "manager_picture" };
    private readonly Label name = new()
    {
        Style = Lettering.Page with { Color = Ink.Dark, LineHeight = 0.8f }, SmallestSize = Lettering.Smallest, Wraps = true, Height = 60,
        VerticalAlign = Align.Center,
    };

    private readonly Flag flag = new();
    private readonly Label career = new()
    {
        Style = Lettering.Note with { LineHeight = 0.8f }, SmallestSize = Lettering.Smallest, Wraps = true, MaxLines = 2,
    };

    private readonly Label level = new() { Style = Lettering.Title with { Color = Ink.White } };
    private readonly Label missing = new() { Style = Lettering.Note with { Color = Ink.Mint } };
    private readonly Meter progress = new(26) { Fill = Surface.Deep.WithAlpha(0x66) };
    private readonly Column levels = new() { Grow = 1 };
    private readonly LinkButton achievements = new("achievements", Localize("achievement"), static () => IPageMenu.Current!.OpenPage(Page.Achievements));
    private readonly LinkButton alliance = new("alliance", Localize("alliance"), static () => IPageMenu.Current!.OpenPage(Page.Alliance));

    public ManagerCard()
    {
        (Fill, Radius, Shadow, ClipsChildren) = (Surface.Card, 24, Surface.CardShadow, true);
        Flow = new ColumnFlow();
        Children =
        [
            new Panel
            {
                Fill = Surface.Head, Height = 124, Flow = new RowFlow { Spacing = 20, Padding = new Insets(28, 0) },
                Children =
                [
                    new Panel { Width = 88, Height = 88, Radius = 44, Fill = Surface.Selected, Children = [portrait] },
                    new Column { Width = 0, Grow = 1, Children = [name, new Row(10) { Children = [flag, career] }] },
                    new IconButton("edit", static () => UIManager.inst!.Show(new ManagerNamePopup())) { Weight = ButtonWeight.Outlined },
                ],
            },
            new Panel
            {
                Fill = Surface.Banner, Height = 128, Flow = new ColumnFlow { Spacing = 12, Padding = new Insets(28, 20) },
                Children = [new Row { Children = [level, new Gap(), missing] }, progress],
            },
            levels,
            new Panel
            {
                Fill = Surface.Foot, Height = 96, Flow = new RowFlow { Vertical = Align.Stretch },
                Children = [achievements, new Panel { Width = 2, Fill = Surface.Tab }, alliance],
            },
        ];
    }

    public void ShowModel()
    {
        var (club, user) = (UserManager.Instance.ClubData!, UserManager.Instance.UserData!);
        name.Text = club.ManagerName;
        flag.Code = club.Country;
        career.Text = Localize("career_started", NationUtil.FormatName(NationNames.Find(club.Country)), TimeFormat.GetDate(TimeFormat.ToLocal(user.JoinDate)));
        level.Text = Localize("manager_at_level", club.ManagerLevel);
        missing.Text = Localize("manager_xp_missing", club.ManagerXpRange - club.ManagerXp, club.ManagerLevel + 1);
        progress.Value = club.ManagerXpRange > 0 ? (float)club.ManagerXp / club.ManagerXpRange : 0;
        if (user.BindFBID)
            GameServices.Instance.SocialLogin.FindPicture(user.VendorID, picture => portrait.Sprite = picture ?? portrait.Sprite);
        var all = DataManager.Instance.Achievements;
        achievements.Value = Localize("count_of", user.TotalAchievementUnlock(all), all.Count);
    }

    public void Show(ManagerLevelContentReply reply)
    {
        levels.DestroyChildren();
        foreach (var (i, reward) in reply.NextLevels.Index())
            levels.Add(new LevelRow(UserManager.Instance.ClubData!.ManagerLevel + 1 + i, reward.Goods, isNext: i == 0) { Grow = 1 });
        alliance.Value = reply.AllianceName.Length > 0 ? reply.AllianceName : "–";
    }

    /// <summary>A line of the foot that leads to another page.</summary>
    private sealed class LinkButton : Button
    {
        private readonly Label valueText = new() { Style = Lettering.Strong with { Color = Ink.Green }, SmallestSize = Lettering.Smallest };

        public LinkButton(string picture, string title, Action open)
        {
            (Width, Grow, Fill) = (0, 1, Surface.Foot);
            Flow = new RowFlow { Spacing = 8, Padding = new Insets(16, 0) };
            Children =
            [
                new Image { Width = 40, Height = 40, SpriteName = picture },
                new Column
                {
                    Width = 0, Grow = 1,
                    Children = [new Label { Text = title, Style = Lettering.Small, SmallestSize = Lettering.Smallest }, valueText],
                },
                new Image { Width = 20, Height = 20, SpriteName = "forward", Tint = Ink.Green },
            ];
            Clicked.Add(open);
        }

        public string Value
        {
            set => valueText.Text = value;
        }
    }
}
