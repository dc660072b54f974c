using Quendrix.Model.Alliance;
using Quendrix.Model.Alliance.Assignments;

namespace Quendrix.Server.Alliance.Assignments;

/// <summary>What the alliance asks of its members, and pays for it.</summary>
public sealed class AllianceAssignmentActions : AllianceFeature
{
    public AllianceAssignmentReply GetAllianceAssignmentContent(Guid allianceID) =>
        new(AllianceError.Success, new AssignmentBoard(Work, Enter(allianceID)).Describe(ClubId));

    public AllianceAssignmentReply ClaimAllianceAssignmentReward(Guid allianceID, AllianceAssignmentType assignmentType, int assignmentId)
    {
        var board = new AssignmentBoard(Work, Enter(allianceID));
        var content = board.Describe(ClubId);
        var task = (assignmentType == AllianceAssignmentType.Group ? content.GroupAssignments : content.IndividualAssignments)
            .Find(task => task.ID == assignmentId);
        AllianceRule.Refuse(task is null || !content.CanClaim(task), "error_reward_claimed");
        board.Claim(ClubId, task!);
        if (assignmentType == AllianceAssignmentType.Group) TellChange();
        return new(AllianceError.Success, board.Describe(ClubId));
    }
}
