using Quendrix.Model.Players;

namespace Quendrix.Game.Players;

/// <summary>The names of players' specialities in the player's language.</summary>
public static class SpecialityText
{
    public static string Of(SPEC speciality) => Localize(speciality switch
    {
        SPEC.NONE => "none",
        SPEC.WICKETKEEPER => "wicket_keeper_s",
        _ => speciality.ToString().ToLowerInvariant(),
    });
}
