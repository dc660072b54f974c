using Quendrix.Model.Training;

namespace Quendrix.Server.Tests.Training;

public class TrainingRulesTests
{
    /// <summary>Drills by how hard they are, from 0 to 4: one more is 0.75% of condition more.</summary>
    [Theory]
    [InlineData(TrainingFlaw.None, 4, 0, 1)]
    [InlineData(TrainingFlaw.None, 20, 2, 3, 4)]
    [InlineData(TrainingFlaw.TooFewPlayers, 3, 2, 3, 4)]
    [InlineData(TrainingFlaw.TooEasy, 3, 1)]
    [InlineData(TrainingFlaw.TooHard, 20, 1, 2, 3, 4)]
    [InlineData(TrainingFlaw.TooAlike, 20, 2, 2, 2)]
    public void Drills_should_be_varied_and_done_with_others(TrainingFlaw flaw, int players, params int[] intensities) =>
        Assert.Equal(flaw, TrainingRules.FindFlaw([.. intensities.Select(static hard => Drill.All.First(drill => (int)drill.Intensity == hard))], players));
}
