using Quendrix.Model.Account;
using SkiaSharp;

namespace Quendrix.Game.Ui.Style;

public static class ColorUtil
{
    public static SKColor GetCompetitiveColor(CompetitiveType type) => type switch
    {
        CompetitiveType.League => ColorPalette.MatchType.league,
        CompetitiveType.ChampionLeague => ColorPalette.MatchType.champion_league,
        CompetitiveType.SuperLeague => ColorPalette.MatchType.super_league,
        CompetitiveType.Cup => ColorPalette.MatchType.cup,
        CompetitiveType.Associate => ColorPalette.MatchType.association,
        CompetitiveType.Friendly => ColorPalette.MatchType.friendly_league,
        _ => SKColors.White,
    };

    public static class ColorWicket
    {
        public static readonly SKColor ciRed = ColorPalette.Font.red;
    }
}
