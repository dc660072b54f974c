using Quendrix.Engine;
using SkiaSharp;

namespace Quendrix.Game.Ui.Style;

/// <summary>The colours that mean something, everywhere the same.</summary>
public static class ColorPalette
{
    /// <summary>From fit to exhausted.</summary>
    public static readonly IReadOnlyList<SKColor> condition = [0xFF00D13C, 0xFFD0E00A, 0xFFE9C833, 0xFFE97533, 0xFFDB483C];

    public static readonly IReadOnlyList<SKColor> speciality = [0xFFECB700, 0xFFED8B00, 0xFF3CBEDC, 0xFF3689F3, 0xFF000000];

    /// <summary>Won, drawn, lost, no result.</summary>
    public static readonly IReadOnlyList<SKColor> form = [0xFF00C100, 0xFFC5AA14, 0xFFFF2C2C, 0xFFABABAB];

    public static SKColor Condition(float percent) => condition[percent switch
    {
        >= 0 and < 20 => 4,
        >= 20 and < 40 => 3,
        >= 40 and < 60 => 2,
        >= 60 and < 80 => 1,
        _ => 0,
    }];

    public sealed record Set(SKColor BG, SKColor Text);

    public static class MatchType
    {
        public static readonly SKColor previous = 0xFF7D7D7D;
        public static readonly SKColor now = 0xFFD7D7D7;
        public static readonly SKColor next = 0xFFA1A1A1;
        public static readonly SKColor league = 0xFF2DCA00;
        public static readonly SKColor champion_league = 0xFF3689F3;
        public static readonly SKColor super_league = 0xFF3CBEDC;
        public static readonly SKColor cup = 0xFFE9C933;
        public static readonly SKColor association = 0xFFDC483C;
        public static readonly SKColor friendly_league = 0xFFFFFFFF;
        public static readonly SKColor mine = 0xFF5A6A00;
        public static readonly SKColor opponents = 0xFF4D4D4D;
        public static readonly SKColor friends = 0xFF2967B6;
    }

    /// <summary>Batting and bowling.</summary>
    public static class Header
    {
        public static readonly Set BT = new(0xFFDC483C, 0xFFFFFFFF);
        public static readonly Set BL = new(0xFF3689F3, 0xFFFFFFFF);
    }

    public static class Font
    {
        public static readonly SKColor normal = 0xFF4D4D4D;
        public static readonly SKColor disable = 0xFFACACAC;
        public static readonly SKColor white = 0xC3FFFFFF;
        public static readonly SKColor notice_red = 0xFFDC483C;
        public static readonly SKColor mid_gray = 0xFFD2D2D2;
        public static readonly SKColor red = 0xFFDC483C;
        public static readonly SKColor isUser = 0xFF00D13C;
        public static readonly SKColor isFriend = 0xFF2967B6;
        public static readonly SKColor isAllianceFriend = 0xFFDF493D;
        public static readonly SKColor loseBy = 0xFFA9A9A9;
        public static readonly SKColor batting_score = 0xFFDA100A;
        public static readonly SKColor bowling_score = 0xFF3D8DF3;
        public static readonly SKColor loseBye = 0xFFCCCCCD;
        public static readonly SKColor lightGray = 0xFFCCCCCD;

        /// <summary>A player's marks in a match, from poor to great.</summary>
        public static readonly IReadOnlyList<SKColor> rating = [0xFFDC483C, 0xFFE97634, 0xFFE9C933, 0xFFD1E00B, 0xFF00D13C];
    }

    public static class Node
    {
        public static readonly SKColor allianceList_header_normal = 0xFFC2C2C2;
        public static readonly SKColor allianceList_header_highlight = 0xFFDFDFDF;
        public static readonly SKColor allianceList_body_normal = 0xFFD7D7D7;
        public static readonly SKColor allianceList_body_highlight = 0xFFECECEC;
        public static readonly SKColor header_pos_Bat = 0xFFFFFFFF;
        public static readonly SKColor header_pos_Sub = 0xFFE8E8E8;
        public static readonly SKColor header_pos_Res = 0xFFB1B1B1;

        public static SKColor GetPosHeaderColor(string position) => position switch
        {
            "SUB" => header_pos_Sub,
            "RES" => header_pos_Res,
            _ => header_pos_Bat,
        };

        public static class AllianceMember
        {
            public static readonly SKColor InactiveText = 0xFF8F8F8F;
            public static readonly SKColor LeagueText = 0xFF00D43D;
            public static readonly SKColor CupText = 0xFFECCB33;
            public static readonly SKColor AllianceText = 0xFFDF493D;
        }

        public static class TopPerformerBackgroundCard
        {
            public static readonly SKColor MostRuns = 0xFFE76114;
            public static readonly SKColor MostWicket = 0xFF512473;
            public static readonly SKColor MostSixes = 0xFFEEB445;
            public static readonly SKColor MostFours = 0xFFACACAC;
            public static readonly SKColor BestStrikeRates = 0xFFDC483C;
            public static readonly SKColor BestEconomies = 0xFF3689F3;

            public static readonly SKColor MostRunsText = 0xFFFFFFFF;
            public static readonly SKColor MostWicketText = 0xFFFFFFFF;
            public static readonly SKColor MostSixesText = 0xFF000000;
            public static readonly SKColor MostFoursText = 0xFF000000;
            public static readonly SKColor BestStrikeRatesText = 0xFF000000;
            public static readonly SKColor BestEconomiesText = 0xFF000000;

            public static SKColor GetImageColor(CARDTYPE card) => card switch
            {
                CARDTYPE.MostRuns => MostRuns,
                CARDTYPE.MostWicket => MostWicket,
                CARDTYPE.MostSixes => MostSixes,
                CARDTYPE.MostFours => MostFours,
                CARDTYPE.BestStrikeRates => BestStrikeRates,
                CARDTYPE.BestEconomies => BestEconomies,
                _ => 0xFF808080,
            };

            public static SKColor GetTextColor(CARDTYPE card) => card switch
            {
                CARDTYPE.MostRuns => MostRunsText,
                CARDTYPE.MostWicket => MostWicketText,
                CARDTYPE.MostSixes => MostSixesText,
                CARDTYPE.MostFours => MostFoursText,
                CARDTYPE.BestStrikeRates => BestStrikeRatesText,
                CARDTYPE.BestEconomies => BestEconomiesText,
                _ => 0xFFFFFFFF,
            };
        }
    }

    /// <summary>Laid over the zones of the field.</summary>
    public static class FieldArea
    {
        public static readonly SKColor green = 0x5A00D13C;
        public static readonly SKColor yellow = 0x5AEEB445;
        public static readonly SKColor red = 0x5ADC483C;

        public static SKColor GetZoneColor(int numGreenAdjacentArea, int numPlayerInside)
        {
            switch (numGreenAdjacentArea, numPlayerInside)
            {
                case (_, >= 1): return green;
                case (>= 1, 0): return yellow;
                case (0, 0): return red;
            }
            Log.Error($"GetZoneColor: numGreenAdjacentArea={numGreenAdjacentArea}, numPlayerInside={numPlayerInside} " +
                "aren't undefine this case");
            return SKColor.Empty;
        }
    }

    public static class PlayoffsBracket
    {
        public static readonly SKColor semifinalA_background = 0xFFEEB445;
        public static readonly SKColor semifinalB_background = 0xFFDC483C;
        public static readonly SKColor semifinalA_Blank_background = 0xFFF6D9A2;
        public static readonly SKColor semifinalB_Blank_background = 0xFFEDA39D;
        public static readonly SKColor team_win_background = 0xFFFFFFFF;
        public static readonly SKColor team_lose_background = 0xFF959595;
    }
}
