using Quendrix.Engine.Layout;

namespace Quendrix.Game.Alliance.Assignments;

internal sealed class AllianceAssignmentTab : IAllianceTab
{
    public string Name => "al_assignments";

    public int Order => 2;

    public bool HasNews => AllianceManager.Instance.HasAssignmentReward;

    public Element Create() => new AllianceAssignmentUI();
}
