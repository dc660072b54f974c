using Quendrix.Game.Core;
using Quendrix.Game.Players;
using Quendrix.Game.Players.Widgets;
using Quendrix.Model.Players;
using Quendrix.Model.Training;

namespace Quendrix.Game.Training;

/// <summary>What a training has furthered, in words: "+2% Bowling".</summary>
internal static class GainText
{
    /// <summary>A blank at which no line ends.</summary>
    private const char Together = '\u00A0';

    public static string Of(AttributeGain gain) => $"+{PercentOf(gain)}% {NameOf(gain)}";

    /// <summary>A new role or speciality with its icon, as a rich text.</summary>
    public static string WithIcon(AttributeGain gain) => $"+{PercentOf(gain)}% {IconOf(gain)}{NameOf(gain)}";

    /// <summary>What several drills have furthered is added up, the most first. Its figures are green in a rich text.</summary>
    public static IEnumerable<string> Sum(IEnumerable<AttributeGain> gains) => gains.GroupBy(NameOf)
        .Select(static skill => (Name: skill.Key, Gain: (int)skill.Sum(static gain => gain.GainedPoint))).OrderByDescending(static skill => skill.Gain)
        .Select(static skill => $"<color=#0B6B4B>+{skill.Gain}%</color>{Together}{skill.Name.Replace(' ', Together)}");

    /// <summary>Of a role or speciality: as much of all that there is to learn.</summary>
    private static int PercentOf(AttributeGain gain) => gain.TrainingType switch
    {
        TrainingType.Role => (int)(100 * gain.GainedPoint / DataManager.Instance.TrainingSettings.MaximumRole),
        TrainingType.Speciality => (int)(100 * gain.GainedPoint / DataManager.Instance.TrainingSettings.MaximumSpeciality),
        _ => (int)gain.GainedPoint,
    };

    private static string NameOf(AttributeGain gain) => gain.TrainingType switch
    {
        TrainingType.Role => gain.AttributeName,
        TrainingType.Speciality => SpecialityText.Of(SpecialityOf(gain)),
        _ => SkillText.Of(gain.AttributeName),
    };

    private static string IconOf(AttributeGain gain) => gain.TrainingType switch
    {
        TrainingType.Role => $"{TextIcon.AllRounder} ",
        TrainingType.Speciality => $"{TextIcon.Speciality(SpecialityOf(gain))} ",
        _ => "",
    };

    private static SPEC SpecialityOf(AttributeGain gain) => UIHelper.GetSPECFromSoecialtyGuid(Guid.Parse(gain.AttributeName));
}
