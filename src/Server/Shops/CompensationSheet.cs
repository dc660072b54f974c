using Quendrix.Model.Shops;
using Quendrix.Server.Data;

namespace Quendrix.Server.Shops;

/// <summary>Gifts to all managers. There is none until somebody puts a file in its place.</summary>
internal sealed class CompensationSheet : Sheet
{
    public override string Name => CompensationTotalReceivedData.Sheet;

    protected override IEnumerable<string> MakeLines(DateTime now) => [CompensationTotalReceivedData.HeaderLine];
}
