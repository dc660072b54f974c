using System.Security.Cryptography;
using System.Text;

namespace Quendrix.Model.Social;

/// <summary>
/// Somebody signed in to a social account. Everybody may see the id; the proof is the person's own, and opens his club.
/// </summary>
public sealed record SocialPerson(string Id, string Proof)
{
    public string FirstName { get; init; } = "";

    public string LastName { get; init; } = "";

    /// <summary>The local social login makes ids from their proofs, so whoever knows a proof can show that an id is his.</summary>
    public static SocialPerson Of(string proof) => new(Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(proof))), proof);
}
