using Quendrix.Model.Wire;

namespace Quendrix.Model.Training;

public sealed record TrainingBonusReply(OrderedDictionary<string, TrainingBonusLevelData> TrainingBonus) : ServerReply;
