using System.Security.Cryptography;
using System.Text;
using Quendrix.Engine;
using Quendrix.Model.Account;

namespace Quendrix.Game.Services;

/// <summary>Signs in, without asking, as a made-up person who lives on this device only.</summary>
public sealed class LocalSocialLogin : ISocialLogin
{
    public SocialPerson? Person { get; private set; }

    public void SignIn(Action answered) => Stage.Current.Post(() =>
    {
        Person ??= SocialPerson.Of(MakeProof(Stage.Current.Services.Desktop.DeviceId));
        answered();
    });

    public void SignOut() => Person = null;

    /// <summary>The same at each start, and it doesn't tell the device's id.</summary>
    private static string MakeProof(string device) =>
        Convert.ToHexString(HMACSHA256.HashData(Encoding.UTF8.GetBytes(device), "social login"u8));
}
