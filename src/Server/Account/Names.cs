using System.Globalization;
using System.Text;
using Quendrix.Model.Account;
using Quendrix.Model.Strings;
using Quendrix.Server.Actions;
using Quendrix.Server.Data;

namespace Quendrix.Server.Account;

/// <summary>What people may call themselves, their clubs and their towns.</summary>
internal static class Names
{
    private const int Longest = 30;

    public static string CheckManager(Work work, string name) => CheckWords(work, Check(name, "error_manager_name"));

    public static string CheckPlace(string name) => Check(name, "error_place_name");

    public static string CheckFanClub(string name) => Check(name, "error_fan_club_name");

    public static string CheckPlayer(string name) => Check(name, "error_player_name");

    /// <summary>Two or three letters, or a region such as "ES-CT".</summary>
    public static string CheckNation(string code)
    {
        code = code.Trim();
        var isCode = code.Length is >= 2 and <= 6 && code.All(letter => char.IsAsciiLetterOrDigit(letter) || letter == '-');
        Refusal.If(!isCode, "error_nation");
        return code;
    }

    public static void RenameClub(Work work, ClubData club, string name)
    {
        name = CheckWords(work, Check(name, "error_club_name"));
        var owner = work.FindName(NameKind.Club, name);
        Refusal.If(owner != null && owner != club.ID, "error_club_name_taken");
        work.FreeName(NameKind.Club, club.Name, club.ID);
        work.SetName(NameKind.Club, name, club.ID);
        club.Name = name;
    }

    private static string CheckWords(Work work, string name)
    {
        Refusal.If(PublishedTexts.ReadProhibitedWords(work.Options).Forbids(name), "notice_name_prohibited_word");
        return name;
    }

    private static string Check(string name, string error)
    {
        name = name.Trim();
        Refusal.If(name.Length > Longest || NameLook.Of(name) == "", error);
        Refusal.If(name.EnumerateRunes().Any(IsUnseen) || NameLook.HasPile(name), "error_name_signs");
        return name;
    }

    /// <summary>Blanks that pass for letters, signs that break or turn a line of text, and halves of letters.</summary>
    private static bool IsUnseen(Rune letter) => letter == Rune.ReplacementChar || NameLook.IsBlank(letter) || Rune.GetUnicodeCategory(letter) switch
    {
        UnicodeCategory.Control or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator or UnicodeCategory.PrivateUse => true,
        UnicodeCategory.Format => !NameLook.IsJoiner(letter),
        _ => false,
    };
}
