using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Players.Table;
using Quendrix.Game.Players.Widgets;
using Quendrix.Game.Tests.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Players;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Tests.Players;

/// <summary>The small widgets that tell how a player is, wherever he is shown.</summary>
public sealed class PlayerWidgetTests : IDisposable
{
    private readonly Column rows = new(28);
    private readonly UiWindow window;

    public PlayerWidgetTests()
    {
        window = new UiWindow(() => new Card { Place = Place.Center(900, 520), Padding = new Insets(40), Body = [rows] });
        (UserManager.Instance.UserData, UserManager.Instance.ClubData) = (new UserData(), new ClubData { ClubLevel = 1 });
        DataManager.Instance.Load(new LoginReply
        {
            BaseCA = 600, QualityStarPercentRange = 20, QualityStarPercentIncreasePerLevel = 5,
            SpecialityData = [.. CricketSpeciality.All.Select(static known => new SpecialityData { ID = known.ID, Name = known.Name })],
        });
    }

    [Fact]
    public void A_row_tells_how_a_player_is()
    {
        Add(new PlayerData { Role = "BT", CA = 150, Morale = 15, Condition = 19 });
        Add(new PlayerData { Role = "BL", CA = 600, Morale = 40, Condition = 35, InjuryID = 1, SpecialityID = CricketSpeciality.FASTBOWLER });
        Add(new PlayerData { Role = "AR", CA = 860, Morale = 60, Condition = 59, ContractDuration = 1, SpecialityID = CricketSpeciality.CATCHER });
        Add(new PlayerData { Role = "", CA = 1300, Morale = 80, Condition = 79.9f, SpecialityID = CricketSpeciality.WICKETKEEPER });
        Add(new PlayerData { Role = "BT", CA = 950, Morale = 70, Condition = 80, SpecialityID = CricketSpeciality.POWERBATSMEN });
        Add(new PlayerData
        {
            Role = "BT", CA = 950, Morale = 70, Condition = 88, SpecialityID = CricketSpeciality.PRECISIONBATSMAN, IsTrainingSpeciality = true,
        });
        Add(new PlayerData
        {
            Role = "BT", CA = 4000, Morale = 81, Condition = 100, IsTrainingRole = true, IsTrainingSpeciality = true,
            CurrentSpecialityTraining = CricketSpeciality.SPINBOWLER,
        });
        window.Picture("player-widgets");

        Assert.Equal([1, 3, 4, 6, 5, 5, 9], window.Stage.Nodes().OfType<QualityStarGroup>().Select(static stars => stars.Value));
        Assert.True(window.Shows("?"));
        Assert.True(window.Shows("79%"));
    }

    [Fact]
    public void Who_learns_a_role_keeps_his_own_in_sight_in_a_table()
    {
        var table = new PlayerTable(Columns.Name, Columns.Role) { Height = 300 };
        rows.Add(table);
        table.Items = [new PlayerData { Role = "BT", IsTrainingRole = true }];
        window.Pass(0.2f);
        window.Picture("player-learns-role");
        var label = window.Stage.Nodes(includeHidden: false).OfType<RoleBadge>().Single().First<Label>()!;
        Assert.True(label.ActualSize.X >= label.ContentWidth - 1, $"{label.ActualSize.X} of {label.ContentWidth}");
    }

    [Fact]
    public void Specialities_go_by_id_and_name()
    {
        var id = UIHelper.GetSpeciltyGuidFromSPEC(SPEC.SPIN_BOWLER);
        Assert.Equal((CricketSpeciality.SPINBOWLER, SPEC.SPIN_BOWLER), (id, UIHelper.GetSPECFromSoecialtyGuid(id)));
        Assert.Equal("Spin Bowler", UIHelper.GetSpeciltyFromSPEC(SPEC.SPIN_BOWLER));
        Assert.Equal((Guid.Empty, null, SPEC.NONE),
            (UIHelper.GetSpeciltyGuidFromSPEC(SPEC.NONE), UIHelper.GetSpeciltyFromSPEC(SPEC.NONE), UIHelper.GetSPECFromSoecialtyGuid(Guid.NewGuid())));
    }

    [Theory]
    [InlineData(0, "very_poor")]
    [InlineData(20, "very_poor")]
    [InlineData(21, "poor")]
    [InlineData(40, "poor")]
    [InlineData(41, "good")]
    [InlineData(61, "very_good")]
    [InlineData(80, "very_good")]
    [InlineData(81, "superb")]
    [InlineData(100, "superb")]
    public void Morale_has_five_words(int morale, string word) => Assert.Equal(word, UIRefMoral.GetText(morale));

    public void Dispose() => window.Dispose();

    private void Add(PlayerData player)
    {
        var (role, spec, stars, stat) = (new UINodeRole(), new UINodeSpec(), new QualityStarGroup(), new UIStat());
        rows.Add(new Row(24)
        {
            Children =
            [
                new Row { Width = 130, Children = [role] }, new Row { Width = 150, Children = [stars] }, new ConditionMeter { Percent = player.Condition },
                new Image { Width = 38, Height = 38, SpriteName = UIRefMoral.GetSprite(player.Morale) }, spec, new Gap(), stat,
            ],
        });
        role.Set(player);
        spec.Set(player);
        stars.SetQuality(player.CA);
        stat.SetStat(player.InjuryID != 0, player.Condition, player.ContractDuration == 1);
    }
}
