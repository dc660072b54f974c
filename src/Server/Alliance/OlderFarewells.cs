using Quendrix.Server.Data;

namespace Quendrix.Server.Alliance;

/// <summary>Worlds of game 1.0 have a record of its own for clubs that were removed or declined.</summary>
internal sealed class OlderFarewells : IMakes<MembershipNews>
{
    public MembershipNews? Make(Work work, Guid id)
    {
        if (!work.TryLook<Farewell>(id, out var farewell)) return null;
        work.Remove<Farewell>(id);
        return farewell.IsDeclined ? new() { DeclinedBy = farewell.Alliance } : new() { RemovedFrom = farewell.Alliance };
    }

    [Kind("Farewell", CanBeLost = true)]
    internal sealed class Farewell
    {
        public string Alliance { get; set; } = "";
        public bool IsDeclined { get; set; }
    }
}
