namespace Quendrix.Model.Club;

/// <summary>A part that the editors offer; a colour's id is the colour itself, as #rrggbb.</summary>
public abstract class CustomPart
{
    public string ID { get; set; } = "";
    public int TokenPrice { get; set; }

    /// <summary>May turn up on clubs that nobody designed.</summary>
    public bool AvailableForRandom { get; set; }

    /// <summary>On offer for the first custom item, which is free.</summary>
    public bool FreeCustomize { get; set; }

    /// <summary>What the parts cost together. One that isn't in its list costs nothing.</summary>
    internal static int GetPrice(string[] partIDs, IReadOnlyList<CustomPart>[] lists) =>
        partIDs.Zip(lists, (id, parts) => parts.FirstOrDefault(part => part.ID == id)?.TokenPrice ?? 0).Sum();

    /// <summary>Each part is in its list.</summary>
    internal static bool AreAll(string[] partIDs, IReadOnlyList<CustomPart>[] lists) =>
        partIDs.Length == lists.Length && partIDs.Zip(lists).All(static slot => slot.Second.Any(part => part.ID == slot.First));
}
