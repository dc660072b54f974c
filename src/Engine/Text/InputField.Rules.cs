namespace Quendrix.Engine.Text;

public partial class InputField
{
    /// <summary>
    /// Corrects what the player has made of the text, from its first letter to its last. The caret stays between the same letters.
    /// </summary>
    public Func<string, string>? Clean { get; init; }

    /// <summary>What may stay of a text that the player enters.</summary>
    private string Accept(string text)
    {
        var allowed = string.Concat(text.ReplaceLineEndings("\n").Select(Check));
        if (CharacterLimit <= 0) return allowed;
        var (room, end) = (CharacterLimit - Text.Length + state.Selection.Length, 0);
        while (end < allowed.Length && TextStops.Next(allowed, end) is var next && next <= room) end = next;
        return allowed[..end];
    }

    private char? Check(char unit) => unit switch
    {
        '\n' when IsMultiline => unit,
        '\n' or '\t' => ' ',
        _ when char.IsControl(unit) || Kind == InputKind.WholeNumber && !char.IsAsciiDigit(unit) => null,
        _ => unit,
    };
}
