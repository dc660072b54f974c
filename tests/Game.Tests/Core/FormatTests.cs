/*
 * Checks the texts made from money, numbers, places, durations, dates and names, as well as the
 * filters for typed text. Many results depend on the current culture, so the constructor sets
 * en-GB before each test, some tests choose another, and Dispose restores the former one. The
 * TimeFormat tests keep a window open, which is given the clock or the language where these
 * matter.
 */
using System.Globalization;
using Microsoft.Extensions.Time.Testing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Tests.Ui;
using Quendrix.Harness;
using Quendrix.Model.Strings;

namespace Quendrix.Game.Tests.Core;

public sealed class FormatTests : IDisposable
{
    /// <summary>
    /// Initialized before the constructor's body runs, so it holds the culture from before the
    /// switch to en-GB.
    /// </summary>
    private readonly CultureInfo culture = CultureInfo.CurrentCulture;

    public FormatTests() => CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("en-GB");

    /// <summary>
    /// Amounts are in thousands and come as text, because an attribute can't hold a decimal.
    /// Rounding to two places happens before the unit is settled: 999.994 stays 999.99K, but
    /// 999.995 rounds to 1000 and becomes 1M. In the last row isPositiveOnly drops the minus.
    /// </summary>
    [Theory]
    [InlineData("0", "0")]
    [InlineData("0.5", "0.5K")]
    [InlineData("999", "999K")]
    [InlineData("999.994", "999.99K")]
    [InlineData("999.995", "1M")]
    [InlineData("1000", "1M")]
    [InlineData("999995", "1B")]
    [InlineData("999995000", "1T")]
    [InlineData("2345678", "2.35B")]
    [InlineData("1000000000", "1T")]
    [InlineData("-999", "-999K")]
    [InlineData("-1000", "-1M")]
    [InlineData("-1500", "1.5M", true)]
    public void Money_is_shortened(string thousands, string expected, bool isPositiveOnly = false) =>
        Assert.Equal(expected, decimal.Parse(thousands, CultureInfo.InvariantCulture).FormatNumberToMillions(isPositiveOnly));

    /// <summary>
    /// With 6 as the limit, 1,000,000 thousands are still written out and one more is shortened.
    /// The minus of -20 stays in the full form even though isPositiveOnly is set.
    /// </summary>
    [Theory]
    [InlineData(1_000_000, "1,000,000,000")]
    [InlineData(1_000_001, "1B")]
    [InlineData(0, "0")]
    [InlineData(0.0001, "0")]
    [InlineData(-20, "-20,000")]
    public void Money_is_shown_in_full_up_to_a_number_of_digits(double thousands, string expected) =>
        Assert.Equal(expected, ((decimal)thousands).FormatNumberToMillions(6, isPositiveOnly: true));

    [Fact]
    public void Numbers_follow_the_players_culture()
    {
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("de-DE");

        // The two FormatNumberToKilo overloads differ in unit: the int 12,500 is divided by 1,000,
        // while the float 1234.56 counts as thousands already and is only rounded.
        Assert.Equal("1,5M", 1500m.FormatNumberToMillions(false));
        Assert.Equal("12,5K", 12_500.FormatNumberToKilo());
        Assert.Equal("1.234,6K", 1234.56f.FormatNumberToKilo());
        Assert.Equal("87,5%", 0.875f.FormatPercent1Point());
        // Halves go to the even neighbour: 12.5 becomes 12 and 37.5 becomes 38.
        Assert.Equal("12%", 0.125f.FormatRoundedPercent());
        Assert.Equal("38%", 0.375f.FormatRoundedPercent());
    }

    /// <summary>
    /// The last digit picks the suffix, except that 12 and 111 take "th". Below 1, Position gives
    /// N/A, whereas FormatNumberToRank still writes the number with "th".
    /// </summary>
    [Theory]
    [InlineData(-1, "N/A", "th")]
    [InlineData(0, "N/A", "th")]
    [InlineData(1, "1<sup>st</sup>", "st")]
    [InlineData(12, "12<sup>th</sup>", "th")]
    [InlineData(22, "22<sup>nd</sup>", "nd")]
    [InlineData(103, "103<sup>rd</sup>", "rd")]
    [InlineData(111, "111<sup>th</sup>", "th")]
    public void Places_have_their_ordinal(int place, string position, string suffix)
    {
        Assert.Equal(position, TextFormat.Position(place));
        Assert.Equal($"{place}<sup>{suffix}</sup>", place.FormatNumberToRank());
    }

    /// <summary>
    /// From one day on, the brief form shows days only and the two-line form puts the rest below,
    /// or 0s if nothing is left. The full form starts at the largest unit in use. The last form
    /// shows days, hours and minutes even when they are zero, and drops the seconds.
    /// </summary>
    [Theory]
    [InlineData("2.03:04:05", "2d", "2d\r\n3h 4m", "2d 3h 4m 5s", "2d 3h 4m")]
    [InlineData("05:03:09", "5h 3m", "5h 3m", "5h 3m 9s", "0d 5h 3m")]
    [InlineData("00:03:09", "3m 9s", "3m 9s", "3m 9s", "0d 0h 3m")]
    [InlineData("00:00:42", "42s", "42s", "42s", "0d 0h 0m")]
    [InlineData("1.00:00:00", "1d", "1d\r\n0s", "1d 0h 0m 0s", "1d 0h 0m")]
    public void Durations(string span, string brief, string twoLines, string full, string toTheMinute)
    {
        using var window = new HeadlessWindow();
        var time = TimeSpan.Parse(span, CultureInfo.InvariantCulture);

        Assert.Equal([brief, twoLines, full, toTheMinute],
            [TimeFormat.ToShowShortTime(time), TimeFormat.ToShowLongTime(time), TimeFormat.ToShowTime(time), TimeFormat.ToShowTime_dhm(time)]);
    }

    [Theory]
    [InlineData("2030-03-05 00:05", "Today", "00:05")]
    [InlineData("2030-03-04 23:55", "Yesterday", "Yesterday")]
    [InlineData("2030-01-02 10:00", "02/01", "02/01")]
    [InlineData("2029-12-31 10:00", "31/12/2029", "31/12/2029")]
    public void Messages_tell_their_day_in_local_time(string sent, string day, string dayOrTime)
    {
        // This culture's default calendar isn't the Gregorian one, so the expected dates also show
        // that it has no influence.
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("ar-SA");
        // 20:00 UTC on 4 March is 03:00 on 5 March in the zone seven hours ahead. So 00:05 on the
        // 5th is today, and 23:55 on the 4th is yesterday although only about three hours have
        // passed.
        var time = new FakeTimeProvider(new DateTimeOffset(2030, 3, 4, 20, 0, 0, TimeSpan.Zero));
        time.SetLocalTimeZone(TimeZoneInfo.CreateCustomTimeZone("east", TimeSpan.FromHours(7), null, null));
        using var window = new HeadlessWindow(time);
        var dateTime = DateTime.Parse(sent, CultureInfo.InvariantCulture);

        Assert.Equal((day, dayOrTime), (TimeFormat.GetChatDateTime(dateTime), TimeFormat.GetFriendChatNodeDateTime(dateTime)));
    }

    /// <summary>
    /// Thai counts years in the Buddhist era, 2026 + 543 = 2569. The machine's en-US would put the
    /// month first.
    /// </summary>
    [Theory]
    [InlineData("English", "Sat, 14/3", "14/03/2026", "21:05")]
    [InlineData("Thai", "ส., 14/3", "14/3/2569", "21:05")]
    public void Dates_speak_the_language_of_the_game_and_not_that_of_the_machine(string language, string day, string date, string hour)
    {
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("en-US");
        using var window = new UiWindow(static () => new Element(), language);
        var time = new DateTime(2026, 3, 14, 21, 5, 0);
        Assert.Equal((day, date, hour), (TimeFormat.GetDay(time), TimeFormat.GetDate(time), time.FormatToTimeLocale()));
    }

    [Fact]
    public void Stored_dates_are_the_same_in_every_culture()
    {
        // The Thai calendar would write 2563 for 2020, which would make stored dates unreadable
        // under another culture.
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("th-TH");
        var date = new DateTime(2020, 3, 5, 7, 8, 9);

        Assert.Equal("05/03/2020 07:08:09", DateTimeHelper.ConvertToString(date));
        Assert.Equal("05/03/2020 08:08:09", DateTimeHelper.ConvertToString(date, TimeSpan.FromHours(1)));
        Assert.True(DateTimeHelper.TryParse("05/03/2020 07:08:09", out var parsed, DateTimeKind.Utc));
        Assert.Equal((date, DateTimeKind.Utc), (parsed, parsed.Kind));
        Assert.False(DateTimeHelper.TryParse("", out _));
        Assert.False(DateTimeHelper.TryParse("soon", out _));
    }

    /// <summary>
    /// A run of capitals stays together up to the one that begins the next word, and a space
    /// already there isn't doubled.
    /// </summary>
    [Theory]
    [InlineData("SuperLeague2", "Super League 2")]
    [InlineData("TVRights", "TV Rights")]
    [InlineData("Super League", "Super League")]
    [InlineData("income", "income")]
    public void Names_become_words(string name, string words) => Assert.Equal(words, name.ConvertCamelCase());

    /// <summary>
    /// Leading spaces vanish and inner runs shrink to one, but a space at the end stays. Accented
    /// letters are dropped, not replaced by plain ones.
    /// </summary>
    [Theory]
    [InlineData("  a!!  b", "a b")]
    [InlineData("Zoë's 1st XI ", "Zos 1st XI ")]
    [InlineData("!", "")]
    public void Special_characters_are_dropped(string text, string kept) =>
        Assert.Equal(kept, StringUtilHelper.RemoveSpecialCharacters(text));

    /// <summary>
    /// One of the two spaces around a picture goes with it. Before a comma the space stays, and so
    /// do double spaces the player typed. Skin tones and joined figures must leave no remains.
    /// </summary>
    [Theory]
    [InlineData("Good 👍🏽 game", "Good game")]
    [InlineData("👏 Well done ❤️", "Well done ")]
    [InlineData("no 👨‍👩‍👧, no  change", "no , no  change")]
    public void Pictures_leave_no_gap(string typed, string kept) => Assert.Equal(kept, EmojiFilter.Remove(typed));

    [Fact]
    public void Only_pictures_are_filtered()
    {
        // The check sees single chars, so the face at the end arrives as two surrogate halves,
        // each of which must count as a picture.
        Assert.All("©™↔⏩♠♥☺〰\u265F\u267E\u20E3" + "😀", letter => Assert.True(EmojiFilter.IsEmoji(letter)));
        Assert.All("aé5ท語♀♂Ⓜ♡→", letter => Assert.False(EmojiFilter.IsEmoji(letter)));
    }

    public void Dispose() => CultureInfo.CurrentCulture = culture;
}
