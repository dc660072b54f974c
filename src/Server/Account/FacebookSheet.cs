using Quendrix.Server.Data;

namespace Quendrix.Server.Account;

/// <summary>What a manager is promised for connecting his social account.</summary>
internal sealed class FacebookSheet : Sheet
{
    public override string Name => "FacebookRewardConfig";

    protected override IEnumerable<string> MakeLines(DateTime now) =>
        [string.Join(',', Balance.Rewards.FacebookLogin.Keys), string.Join(',', Balance.Rewards.FacebookLogin.Values)];
}
