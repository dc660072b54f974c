using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Players;
using Quendrix.Game.Players.Widgets;
using Quendrix.Game.Training.Physio;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;
using Quendrix.Model.Training;

namespace Quendrix.Game.Training.Report;

/// <summary>One player in the report: what he has learnt, and how tired he is. He can be rested at once; a press shows his card.</summary>
internal sealed class TrainingReportNodeNew : Button, IShowsModel
{
    private const float RowHeight = 112;

    private readonly Guid playerGuid;
    private readonly ConditionMeter condition = new();
    private readonly PackStepper stepper;
    private readonly TextButton confirmButton;
    private int selectedRestPacks;

    public TrainingReportNodeNew(PlayerResult result)
    {
        playerGuid = result.PlayerID;
        Name = PlayerUtils.GetShortName(Player!);
        Height = RowHeight;
        Look = new PanelLook { Fill = Surface.Card };
        Flow = new RowFlow { Spacing = 20, Padding = new Insets(28, 0) };
        Clicked.Add(() => PlayerViewPopup.Open(Player!));
        stepper = new PackStepper(step => SelectRestPacks(selectedRestPacks + step));
        confirmButton = new TextButton(Localize("rest"), Rest) { Cost = new Amount(UIManager.IconType.Rest) };
        Children =
        [
            new Panel { Fill = Surface.Line, InFlow = false, Place = Place.Top(2) },
            new JerseyImage { IsOwn = true, Number = Player!.ShirtNumber, Width = 84, Height = 84 },
            new Column(6, horizontal: Align.Start)
            {
                Width = 240, Children =
                [
                    new Label { Text = Name, Style = Lettering.Strong, SmallestSize = Lettering.Smallest }, MakeStars(Player, result.StarUp),
                ],
            },
            new LessonRow(Player, result.AttributeGained) { Width = 190 },
            MakeGains(result.AttributeGained.Where(static gain => gain.TrainingType == TrainingType.None)),
            confirmButton, new Column(8, horizontal: Align.Center) { Width = 170, Children = [condition, stepper] },
        ];
    }

    /// <summary>Stars that shine redraw the report all the time, so what is scrolled out of sight must cost nothing.</summary>
    protected override float ShownOpacity =>
        Math.Abs(WorldRect.Center.Y) < (Stage!.CanvasSize.Y + ActualSize.Y) / 2 ? base.ShownOpacity : 0;

    private PlayerData? Player => UserManager.Instance.SquadData.GetPlayerData(playerGuid);

    private static int PackEffect => DataManager.Instance.InAppItemSettings.RestPackEffect;

    /// <summary>A player who has left the squad is in the report no longer.</summary>
    public void ShowModel()
    {
        if (Player is null) Active = false;
        else SelectRestPacks(selectedRestPacks);
    }

    private static Element MakeStars(PlayerData player, bool isStarUp)
    {
        var stars = new QualityStarGroup();
        stars.SetQuality(player.CA);
        return new Element { Flow = new RowFlow(), Children = [new Rays { IsOn = isStarUp, InFlow = false, Place = Place.Center(220, 220) }, stars] };
    }

    private static RichLabel MakeGains(IEnumerable<AttributeGain> gains) => new()
    {
        Text = string.Join("   ", GainText.Sum(gains).DefaultIfEmpty(Localize("no_gains"))),
        Style = Lettering.Note, SmallestSize = Lettering.Smallest, Wraps = true, MaxLines = 3, Width = 0, Grow = 1,
    };

    private void SelectRestPacks(int packs)
    {
        var now = Player!.ConditionInt;
        var most = DataManager.Instance.InAppItemSettings.GetRequiredRestPackToRecover(100 - now);
        selectedRestPacks = Math.Clamp(packs, 0, most);
        condition.Percent = Math.Min(now + selectedRestPacks * PackEffect, 100);
        stepper.Show(selectedRestPacks, most);
        confirmButton.Cost!.Number = selectedRestPacks;
        confirmButton.Active = selectedRestPacks > 0;
    }

    private void Rest() =>
        TrainingManager.Instance.UseRestPacks(new Dictionary<Guid, int> { [playerGuid] = selectedRestPacks }, () => SelectRestPacks(0));
}
