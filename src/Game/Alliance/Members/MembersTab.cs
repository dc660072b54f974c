using Quendrix.Engine.Layout;

namespace Quendrix.Game.Alliance.Members;

internal sealed class MembersTab : IAllianceTab
{
    public string Name => "al_members";

    public int Order => 0;

    public Element Create() => new AllianceMemberUI();
}
