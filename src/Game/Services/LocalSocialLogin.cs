using System.Security.Cryptography;
using System.Text;
using Quendrix.Engine;
using Quendrix.Engine.Drawing;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Social;
using Quendrix.Model.Strings;

namespace Quendrix.Game.Services;

/// <summary>Signs in, without asking for a password, as a made-up person who lives on this device only.</summary>
public sealed class LocalSocialLogin(params IReadOnlyList<SocialFriend> friends) : ISocialLogin
{
    private const int Portraits = 10;

    public SocialPerson? Person { get; private set; }

    /// <summary>A manager who signed in before is known, and sees nothing of it when the game starts.</summary>
    public void SignIn(Action answered)
    {
        if (IPageMenu.Current is null) Stage.Current.Post(Enter);
        else StandIn.Show("facebook", Localize("stand_in_sign_in"), Enter);

        void Enter()
        {
            Person ??= Invent();
            answered();
        }
    }

    public void SignOut() => Person = null;

    public void FindFriends(Action<IReadOnlyList<SocialFriend>?> found) => Stage.Current.Post(() => found(friends));

    /// <summary>A drawn portrait, the same on every device.</summary>
    public void FindPicture(string personId, Action<Sprite?> found) =>
        Stage.Current.Post(() => found(Stage.Current.Services.Sprites[$"portrait_{SeedOf(personId) % Portraits}"]));

    public void Share(string shareId, Action shared) => StandIn.Show("facebook", Localize("stand_in_share"), shared);

    /// <summary>This device has one person, who is made up alike at each start.</summary>
    private static SocialPerson Invent()
    {
        var person = SocialPerson.Of(MakeProof(Stage.Current.Services.Desktop.DeviceId));
        var names = NameGenerator.GeneratePerson(new Random(SeedOf(person.Id))).Split(' ');
        return person with { FirstName = names[0], LastName = names[1] };
    }

    private static int SeedOf(string personId) => Convert.ToInt32(personId[..7], 16);

    /// <summary>It doesn't tell the device's id.</summary>
    private static string MakeProof(string device) =>
        Convert.ToHexString(HMACSHA256.HashData(Encoding.UTF8.GetBytes(device), "social login"u8));
}
