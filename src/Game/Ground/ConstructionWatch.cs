using Quendrix.Engine.Nodes;
using Quendrix.Game.Core;

namespace Quendrix.Game.Ground;

/// <summary>Has the server hand over the building that is finished, so that whoever looks on needn't do anything to see it.</summary>
internal sealed class ConstructionWatch : Node, IEachFrame
{
    /// <summary>The clocks of game and server may differ a little, so it is asked again after a pause.</summary>
    private static readonly TimeSpan BetweenChecks = TimeSpan.FromSeconds(5);

    private DateTime nextCheck;

    public void EachFrame(float seconds)
    {
        var now = DataManager.Instance.ServerTime;
        if (!HomeGroundHelper.IsBuilding || UserManager.Instance.ClubData!.FacilityUpgradeDoneDate > now || now < nextCheck) return;
        nextCheck = now + BetweenChecks;
        HomeGroundHelper.CheckUpgradeFacility();
    }
}
