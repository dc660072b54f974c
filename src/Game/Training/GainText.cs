using Quendrix.Game.Players;
using Quendrix.Game.Players.Widgets;
using Quendrix.Model.Training;

namespace Quendrix.Game.Training;

/// <summary>What a training has furthered, in words: "+2% Bowling".</summary>
internal static class GainText
{
    public static string Of(AttributeGain gain) => $"+{(int)gain.GainedPoint}% {NameOf(gain)}";

    private static string NameOf(AttributeGain gain) => gain.TrainingType switch
    {
        TrainingType.Role => gain.AttributeName,
        TrainingType.Speciality => SpecialityText.Of(UIHelper.GetSPECFromSoecialtyGuid(Guid.Parse(gain.AttributeName))),
        _ => SkillText.Of(gain.AttributeName),
    };
}
