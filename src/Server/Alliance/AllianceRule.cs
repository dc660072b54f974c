using Quendrix.Model.Alliance;
using Quendrix.Server.Actions;

namespace Quendrix.Server.Alliance;

/// <summary>Refuses with a code beside the reason in words.</summary>
internal static class AllianceRule
{
    public static void Refuse(bool wrong, AllianceError code, string error)
    {
        if (wrong) throw new Refusal(error, new { AllianceError = code });
    }

    /// <summary>For mistakes that have no <see cref="AllianceError"/> of their own.</summary>
    public static void Refuse(bool wrong, string error) => Refuse(wrong, AllianceError.UndefinedError, error);
}
