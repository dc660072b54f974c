using Quendrix.Engine.Drawing;
using Quendrix.Game.Core;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players.Widgets;

/// <summary>The icon of a player's speciality, or of the first one that he trains for. It has no colour while he trains.</summary>
public sealed class UINodeSpec : Image
{
    public UINodeSpec(float size = 38) => Size = new(size);

    public void Set(PlayerData player)
    {
        var known = DataManager.Instance.SpecialityData;
        var isFirst = player is { HasSpeciality: false, IsTrainingSpeciality: true };
        SetSpec(isFirst ? player.GetCurrentSpecialityTraining(known) : player.GetSpecialty(known), player.IsTrainingSpeciality);
    }

    public void SetSpec(SPEC spec, bool isTraining)
    {
        Active = spec != SPEC.NONE;
        Grey = isTraining;
        if (Active) SpriteName = $"speciality_{spec}".ToLowerInvariant();
    }
}
