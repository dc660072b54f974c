using Quendrix.Engine.Layout;
using Quendrix.Game.Core;

namespace Quendrix.Game.Alliance.Assignments;

internal sealed class AllianceAssignmentTab : IAllianceTab
{
    public string Name => "al_assignments";

    public int Order => 2;

    public bool HasNews => UserManager.Instance.AllianceCompactInfo.IsRewardAvailable;

    public Element Create() => new AllianceAssignmentUI();
}
