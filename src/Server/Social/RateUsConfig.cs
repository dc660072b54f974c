using Quendrix.Server.Data;

namespace Quendrix.Server.Social;

/// <summary>Whether players are asked to rate the game, where they can do it by themselves, and after how many hours, by country.</summary>
internal sealed class RateUsConfig : Sheet
{
    public override string Name => "RateUsConfig";

    protected override IEnumerable<string> MakeLines(DateTime now) =>
        ["Platform,Popup,Button", "Android,Disable,Disable", "iOS,Disable,Disable", "Windows,Enable,Enable", "Country,Hours", "Any other,2"];
}
