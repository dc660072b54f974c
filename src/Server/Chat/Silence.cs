using Quendrix.Server.Alliance;
using Quendrix.Server.Data;
using Quendrix.Server.Events;

namespace Quendrix.Server.Chat;

/// <summary>What an alliance has said goes with it.</summary>
internal sealed class Silence : IHearsOf<AllianceDissolved>
{
    public void Hear(Work work, AllianceDissolved happened) => work.Remove<ChatHistory>(happened.Alliance);
}
