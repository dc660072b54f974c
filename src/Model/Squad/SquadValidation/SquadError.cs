using System.Globalization;

namespace Quendrix.Model.Squad.SquadValidation;

/// <summary>One broken rule, with the values that explain it.</summary>
public sealed record SquadError(ErrorType type, object?[] parameters, bool isHuman = true)
{
    public override string ToString() =>
        $"{type}: {string.Format(CultureInfo.InvariantCulture, ErrorTable.dict[type], parameters)}";

    /// <summary>"25,2,10,11,True": type, number of values, the values, and the flag.</summary>
    public string ToSaveFileString() => string.Join(',',
        [$"{type:D}", $"{parameters.Length}", .. parameters.Select(value => $"{value}".Replace(',', '#')), $"{isHuman}"]);

    public static SquadError ParseSaveFileString(string text)
    {
        string[] fields = text.Split(',');
        int end = 2 + int.Parse(fields[1], CultureInfo.InvariantCulture);
        object?[] parameters = [.. fields[2..end].Select(value => value.Replace('#', ','))];
        return new(Enum.Parse<ErrorType>(fields[0]), parameters, bool.Parse(fields[end]));
    }
}
