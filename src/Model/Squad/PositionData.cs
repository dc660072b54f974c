using Newtonsoft.Json;

namespace Quendrix.Model.Squad;

/// <summary>A position on the field by its name and key: "I1", "O3", "WK", "BL".</summary>
[JsonObject(MemberSerialization.Fields)]
public struct PositionData
{
    public string? Name;
    public string? PositionKey;

    public readonly bool IsInField => KeyBegins("I");
    public readonly bool IsOutField => KeyBegins("O");
    public readonly bool IsWicketKeeper => PositionKey == "WK";
    public readonly bool IsBatter => KeyBegins("BM");
    public readonly bool IsBowler => KeyBegins("BR") || KeyBegins("BL");

    /// <summary>The position of that name, else the first whose name begins so, else an empty one.</summary>
    public static PositionData Find(IReadOnlyList<PositionData> positions, string? name)
    {
        if (string.IsNullOrEmpty(name)) return default;
        var exact = positions.FirstOrDefault(position => position.Name == name);
        return exact.Name is not null
            ? exact
            : positions.FirstOrDefault(position => position.Name?.StartsWith(name, StringComparison.Ordinal) == true);
    }

    private readonly bool KeyBegins(string start) => PositionKey?.StartsWith(start, StringComparison.Ordinal) == true;
}
