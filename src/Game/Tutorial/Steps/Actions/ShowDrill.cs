using Quendrix.Engine;
using Quendrix.Game.Training.Choosing;
using Quendrix.Game.Tutorial.Guiding;
using Quendrix.Model.Training;

namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>Shows how a drill gets into the training. It ends when another one stands in any of the slots: some may be full already.</summary>
internal sealed class ShowDrill : TutorialAction
{
    private TrainingSelectDrillsContent page = null!;
    private Drill?[] before = [];

    protected override void OnUpdate(float seconds)
    {
        if (!page.Drills.SequenceEqual(before)) Finish();
    }

    protected override void OnEnter()
    {
        page = Stage.Current.Nodes(includeHidden: false).OfType<TrainingSelectDrillsContent>().First();
        before = [.. page.Drills];
        var card = page.First<TrainingDrillCardContent>(includeHidden: false)!;
        var slot = Math.Max(Array.IndexOf(before, null), Array.FindIndex(before, drill => drill?.Name != card.Name));
        Guide.Light(new Spotlight([card.Name, DrillSlot.NameOf(slot)]));
    }
}
