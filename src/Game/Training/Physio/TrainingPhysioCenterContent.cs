using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Training.Physio;

/// <summary>Where packs bring tired, injured and unhappy players back into shape.</summary>
public sealed class TrainingPhysioCenterContent : TrainingSubPage
{
    public TrainingPhysioCenterContent() : base(Localize("physio_center"), Transition.FADE) => Add(new Column(28)
    {
        Place = Place.Inside(BaseContentCanvas.Room),
        Children =
        [
            new TeamConditionCard(),
            new Card
            {
                Grow = 1,
                Body =
                [
                    new TabPages(
                    [
                        .. Treatment.All.Select(static treatment => (Localize($"{treatment.Key}_tab"), (Func<Element>)(() => new TreatmentContent(treatment)))),
                    ]),
                ],
            },
        ],
    });
}
