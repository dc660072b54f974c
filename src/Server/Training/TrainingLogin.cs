using Quendrix.Model.Wire;
using Quendrix.Server.Account;
using Quendrix.Server.Data;

namespace Quendrix.Server.Training;

/// <summary>Trainings count for a day.</summary>
internal sealed class TrainingLogin : ILoginStep
{
    public int Order => 110;

    public void Greet(Work work, ManagerAccount manager, LoginReply reply) => TrainingDay.Open(work, manager.ClubId);
}
