using Newtonsoft.Json;

namespace Quendrix.Model.Players;

/// <summary>A speciality as the configuration lists it.</summary>
public sealed class SpecialityData
{
    public Guid ID;
    public string Name = "";

    /// <summary>Goes by the name; <see cref="SPEC.NONE"/> for one that the game doesn't know.</summary>
    [JsonIgnore]
    public SPEC Spec => CricketSpeciality.All.FirstOrDefault(speciality => speciality.Name == Name).Spec;
}
