using Quendrix.Engine.Routines;
using Quendrix.Game.Core;

namespace Quendrix.Game.Account;

/// <summary>The reward for a club that is connected with Facebook, or the invitation to connect it.</summary>
internal sealed class FacebookLoginReward : ILoginReward
{
    public int Order => 30;

    public IEnumerator<Wait> Offer() => FacebookHelper.Instance.ShowFacebookLoginPopup();
}
