using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Carrying;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Training;

namespace Quendrix.Game.Training.Choosing;

/// <summary>The drills of the next training: cards are dragged into its slots. They count once the manager is done.</summary>
public sealed class TrainingSelectDrillsContent : TrainingSubPage
{
    /// <summary>Cards have little to say, and look odd when they are higher.</summary>
    private const float LargestHeight = 1000;

    private readonly Drill?[] drills = [.. TrainingManager.Instance.DrillSlots];
    private readonly DrillSlot[] slots;
    private readonly Label conditionRequiredText = new() { Style = Lettering.Title };
    private readonly Label verdict = new() { Style = Lettering.Body, SmallestSize = Lettering.Smallest };

    public TrainingSelectDrillsContent() : base(Localize("select_drills"), Transition.MOVE_FROM_TOP)
    {
        slots = [.. drills.Select((_, i) => new DrillSlot(i, () => Put(null, i)) { Width = 0, Grow = 1 })];
        Add(new CarryArea<DrillSpot>
        {
            Place = BaseContentCanvas.TopOfRoom, HighestHeight = LargestHeight,
            Refusal = static (from, to) => to.Slot is null ? "" : null,
            Carried = Carry,
            Picture = spot => new TrainingSelectDrillsNode { Drill = DrillAt(spot), Width = 380 },
            Children =
            [
                new Column(28)
                {
                    Place = Place.Fill,
                    Children =
                    [
                        new Card
                        {
                            Padding = new Insets(24), Body = [new Row(20) { Height = 120, Children = slots }],
                            Foot =
                            [
                                new Label
                                {
                                    Text = Localize("condition_required"), Style = Lettering.Body with { Color = Ink.Soft },
                                }, conditionRequiredText, verdict,
                                new Gap(), new TextButton(Localize("done"), Finish),
                            ],
                        },
                        new Card
                        {
                            Grow = 1,
                            Body =
                            [
                                new TabPages(
                                    (Localize("drills_batting"), static () => MakeCards(DrillType.Batting)),
                                    (Localize("drills_fielding"), static () => MakeCards(DrillType.Fielding)),
                                    (Localize("physical_mental"), static () => MakeCards(DrillType.PhysicalMental))),
                            ],
                        },
                    ],
                },
            ],
        });
        ShowSlots();
    }

    /// <summary>By slot.</summary>
    internal IReadOnlyList<Drill?> Drills => drills;

    private static Row MakeCards(DrillType type) => new(20, new Insets(24), vertical: Align.Stretch)
    {
        Children =
        [
            .. Drill.All.Where(drill => drill.Type == type).OrderBy(static drill => drill.Intensity)
                .Select(static drill => new TrainingDrillCardContent(drill) { Width = 0, Grow = 1 }),
        ],
    };

    private Drill? DrillAt(DrillSpot spot) => spot.Slot is { } slot ? drills[slot] : spot.Card;

    /// <summary>A drill from another slot changes places with the one that is there.</summary>
    private void Carry(DrillSpot from, DrillSpot to)
    {
        var drill = DrillAt(from);
        if (from.Slot is { } slot) drills[slot] = drills[to.Slot!.Value];
        Put(drill, to.Slot!.Value);
    }

    private void Put(Drill? drill, int slot)
    {
        drills[slot] = drill;
        ShowSlots();
    }

    private void ShowSlots()
    {
        for (var i = 0; i < slots.Length; i++) slots[i].Drill = drills[i];
        var chosen = drills.OfType<Drill>().ToArray();
        var flaw = chosen.Length == 0 ? TrainingFlaw.None : TrainingRules.FindFlaw(chosen);
        conditionRequiredText.Text = TextOf(chosen.Sum(static drill => drill.Cost));
        conditionRequiredText.Style = Lettering.Title with { Color = flaw == TrainingFlaw.None ? Ink.Dark : ColorPalette.Font.notice_red };
        verdict.Text = TrainingReport.TextOf(flaw, good: chosen.Length == 0 ? "drag_drills" : "good_mix");
    }

    private static string TextOf(float cost) => FormattableString.Invariant($"{cost:0.##}%");

    private void Finish()
    {
        TrainingManager.Instance.SelectDrills(drills);
        UserManager.Instance.TellChange();
        GoBack();
    }
}
