using Quendrix.Game.Core;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players.Widgets;

/// <summary>Turns specialities into the names and ids under which the configuration has them, and back.</summary>
public static class UIHelper
{
    /// <summary>Null for none.</summary>
    public static string? GetSpeciltyFromSPEC(SPEC spec) => CricketSpeciality.All.FirstOrDefault(known => known.Spec == spec).Name;

    /// <summary>The empty id for none.</summary>
    public static Guid GetSpeciltyGuidFromSPEC(SPEC spec) =>
        DataManager.Instance.SpecialityData.Find(known => known.Spec == spec)?.ID ?? Guid.Empty;

    public static SPEC GetSPECFromSoecialtyGuid(Guid id) => DataManager.Instance.GetSpecialityByID(id)?.Spec ?? SPEC.NONE;
}
