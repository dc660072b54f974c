using System.Runtime.InteropServices;
using Quendrix.Server.Data;

namespace Quendrix.Server.World;

/// <summary>
/// The clubs of all managers of the computer's, and when these were founded: what their careers follow from, and so what rankings need
/// to know of thousands at once. It is one record in few bytes, as reading thousands takes long.
/// </summary>
[Kind("NeighbourRoll")]
public sealed class NeighbourRoll
{
    public byte[] Rows { get; set; } = [];

    internal void Add(params IEnumerable<Neighbour> neighbours)
    {
        Row[] rows = [.. neighbours.Select(static neighbour => new Row(neighbour.Club, neighbour.Founded.Ticks))];
        Rows = [.. Rows, .. MemoryMarshal.AsBytes(rows.AsSpan())];
    }

    internal List<Neighbour> Read()
    {
        var neighbours = new List<Neighbour>();
        foreach (var row in MemoryMarshal.Cast<byte, Row>(Rows))
            neighbours.Add(new Neighbour { Club = row.Club, Founded = new DateTime(row.Founded, DateTimeKind.Utc) });
        return neighbours;
    }

    private readonly record struct Row(Guid Club, long Founded);
}
