using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using SkiaSharp;

namespace Quendrix.Game.Tests.Ui;

public class ColorPaletteTests
{
    [Theory]
    [InlineData(0, 4)]
    [InlineData(19.99f, 4)]
    [InlineData(20, 3)]
    [InlineData(79.99f, 1)]
    [InlineData(80, 0)]
    [InlineData(-1, 0)]
    [InlineData(float.NaN, 0)]
    public void Condition_has_five_colours(float percent, int colour) =>
        Assert.Equal(ColorPalette.condition[colour], ColorPalette.Condition(percent));

    [Fact]
    public void Zones_are_coloured_by_who_is_near()
    {
        Assert.Equal(SKColor.Parse("#5A00D13C"), ColorPalette.FieldArea.GetZoneColor(0, 2));
        Assert.Equal(ColorPalette.FieldArea.yellow, ColorPalette.FieldArea.GetZoneColor(3, 0));
        Assert.Equal(ColorPalette.FieldArea.red, ColorPalette.FieldArea.GetZoneColor(0, 0));
        Assert.Equal(SKColor.Empty, ColorPalette.FieldArea.GetZoneColor(-1, 0));
    }

    /// <summary>Buttons that can't be pressed say why.</summary>
    [Fact]
    public void Resting_buttons_can_be_read()
    {
        foreach (var weight in (ButtonWeight[])[ButtonWeight.Main, ButtonWeight.Outlined, ButtonWeight.Gold, ButtonWeight.Danger])
        {
            var button = weight.Resting;
            Assert.True(Luminance(button.Look.Fill.From) + 0.05 > 4.5 * (Luminance(button.TextColor) + 0.05));
        }

        static double Luminance(SKColor color) => 0.2126 * Linear(color.Red) + 0.7152 * Linear(color.Green) + 0.0722 * Linear(color.Blue);

        static double Linear(byte part) => Math.Pow((part / 255.0 + 0.055) / 1.055, 2.4);
    }

    [Fact]
    public void Competitions_have_their_own_colours()
    {
        Assert.Equal(SKColor.Parse("#DC483C"), ColorUtil.GetCompetitiveColor(CompetitiveType.Associate));
        Assert.Equal(SKColors.White, ColorUtil.GetCompetitiveColor(CompetitiveType.AllianceLeague));
    }
}
