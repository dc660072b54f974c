using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Hints;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players.Widgets;

/// <summary>The icon of a player's speciality, or of the first one that he trains for. It has no colour while he trains.</summary>
public sealed class UINodeSpec : Image, IExplained
{
    private SPEC spec;

    public UINodeSpec(float size = 38) => Size = new(size);

    public Element Explain() => HintBubble.Text(SpecialityText.Of(spec));

    /// <summary>What players learn is their own club's matter, and isn't shown in an alliance's squad.</summary>
    public void Set(PlayerData player)
    {
        var known = DataManager.Instance.SpecialityData;
        var isTraining = player.IsTrainingSpeciality && !UserManager.Instance.IsAllianceSquadActive;
        SetSpec(isTraining && !player.HasSpeciality ? player.GetCurrentSpecialityTraining(known) : player.GetSpecialty(known), isTraining);
    }

    public void SetSpec(SPEC spec, bool isTraining)
    {
        this.spec = spec;
        Active = spec != SPEC.NONE;
        Grey = isTraining;
        if (Active) SpriteName = $"speciality_{spec}".ToLowerInvariant();
    }
}
