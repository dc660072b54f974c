using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Players.Widgets;
using Quendrix.Game.Training.Physio;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;
using Quendrix.Model.Training;

namespace Quendrix.Game.Training.Report;

/// <summary>One player in the report: what he has learnt and in which drill, and how tired he is. He can be rested at once.</summary>
internal sealed class TrainingReportNodeNew : Card, IShowsModel
{
    /// <summary>Of the gains, the last line says how many more there are.</summary>
    private const int Lines = 7;

    private readonly Guid playerGuid;
    private readonly ConditionMeter condition = new();
    private readonly PackStepper stepper;
    private readonly TextButton confirmButton;
    private int selectedRestPacks;

    public TrainingReportNodeNew(PlayerResult result)
    {
        playerGuid = result.PlayerID;
        Name = PlayerUtils.GetShortName(Player!);
        Width = 400;
        Padding = new Insets(20, 18);
        Spacing = 14;
        stepper = new PackStepper(step => SelectRestPacks(selectedRestPacks + step));
        confirmButton = new TextButton(Localize("rest"), Rest) { Cost = new Amount(UIManager.IconType.Rest) };
        Body =
        [
            MakeHead(Player!, result),
            new LessonRow(Player!, result.AttributeGained),
            new Column(8) { Grow = 1, Children = [.. MakeGains([.. result.AttributeGained.Where(static gain => gain.TrainingType == TrainingType.None)])] },
            new Row(10) { Children = [condition, new Gap(), stepper] },
        ];
        Foot = [new Gap(), confirmButton];
    }

    /// <summary>Stars that shine redraw the report all the time, so what is scrolled out of sight must cost nothing.</summary>
    protected override float ShownOpacity => Math.Abs(WorldRect.Center.X) < (Stage!.CanvasSize.X + ActualSize.X) / 2 ? base.ShownOpacity : 0;

    private PlayerData? Player => UserManager.Instance.SquadData.GetPlayerData(playerGuid);

    private static int PackEffect => DataManager.Instance.InAppItemSettings.RestPackEffect;

    /// <summary>Who has left the squad is in the report no longer.</summary>
    public void ShowModel()
    {
        if (Player is null) Active = false;
        else SelectRestPacks(selectedRestPacks);
    }

    private static Row MakeHead(PlayerData player, PlayerResult result) => new(16)
    {
        Children =
        [
            new JerseyImage { IsOwn = true, Number = player.ShirtNumber, Width = 96, Height = 96 },
            new Column(6, horizontal: Align.Start)
            {
                Width = 0, Grow = 1,
                Children = [new Label { Text = PlayerUtils.GetShortName(player), Style = Lettering.Strong, SmallestSize = Lettering.Smallest }, MakeStars(player, result.StarUp)],
            },
        ],
    };

    private static Element MakeStars(PlayerData player, bool isStarUp)
    {
        var stars = new QualityStarGroup();
        stars.SetQuality(player.CA);
        return new Element { Flow = new RowFlow(), Children = [new Rays { IsOn = isStarUp, InFlow = false, Place = Place.Center(220, 220) }, stars] };
    }

    private static IEnumerable<Element> MakeGains(IReadOnlyList<AttributeGain> gains)
    {
        if (gains.Count == 0) return [new Label { Text = Localize("no_gains"), Style = Lettering.Note, Wraps = true }];
        var shown = gains.Count > Lines ? Lines - 1 : gains.Count;
        var lines = gains.Take(shown).Select(MakeGain);
        return gains.Count > Lines ? lines.Append(new Label { Text = Localize("and_x_more", gains.Count - shown), Style = Lettering.Note }) : lines;
    }

    private static Element MakeGain(AttributeGain gain) => new Row(12)
    {
        Children =
        [
            Drill.Find(gain.DrillName) is { } drill ? new DrillPicture(38, drill) : new DrillPicture(38),
            new Label { Text = GainText.Of(gain), Style = Lettering.Medium, SmallestSize = Lettering.Smallest },
        ],
    };

    private void SelectRestPacks(int packs)
    {
        var now = Player!.ConditionInt;
        var most = DataManager.Instance.InAppItemSettings.GetRequiredRestPackToRecover(100 - now);
        selectedRestPacks = Math.Clamp(packs, 0, most);
        condition.Percent = Math.Min(now + selectedRestPacks * PackEffect, 100);
        stepper.Show(selectedRestPacks, most);
        confirmButton.Cost!.Number = selectedRestPacks;
        HasFoot = selectedRestPacks > 0;
    }

    private void Rest() => TrainingManager.Instance.UseRestPacks(new Dictionary<Guid, int> { [playerGuid] = selectedRestPacks }, () => SelectRestPacks(0));
}
