using Quendrix.Model.Wire;

namespace Quendrix.Model.Training;

/// <param name="TrainingBonus">The bonuses after the training.</param>
public sealed record TrainingReply(TrainingResult TrainingResult, OrderedDictionary<string, TrainingBonusLevelData> TrainingBonus) : ServerReply;
