namespace Quendrix.Game.Core;

/// <summary>Tags that colour a part of a text until <see cref="colorTag_end"/>.</summary>
public static class TextColor
{
    public const string Green = "<color=#AACB00FF>";
    public const string YellowGreen = "<color=#D0E00AFF>";
    public const string Yellow = "<color=#E9C833FF>";
    public const string Orange = "<color=#E97533FF>";
    public const string Red = "<color=#DB483CFF>";
    public const string Normal = "<color=#4E4E4EFF>";
    public const string Disable = "<color=#ACACACFF>";
    public const string White = "<color=#FFFFFFC3>";
    public const string NewsFeedGetX2 = "<color=#c4302b>";

    public const string emTag_st = "<em>";
    public const string emTag_end = "</em>";
    public const string colorTag_end = "</color>";

    /// <summary>Colours what a message emphasises.</summary>
    public static string GetTextWithTagColor(string msg, string colorTag) =>
        msg.Replace(emTag_st, colorTag).Replace(emTag_end, colorTag_end);

    /// <summary>By kind of match or side.</summary>
    public static class MatchType
    {
        public const string previous = "<color=#7D7D7D>";
        public const string now = "<color=#D7D7D7>";
        public const string next = "<color=#A1A1A1>";
        public const string league = "<color=#2DCA00>";
        public const string champion_league = "<color=#3689F3>";
        public const string super_league = "<color=#3CBEDC>";
        public const string cup = "<color=#E9C933>";
        public const string association = "<color=#DC483C>";
        public const string friendly_league = "<color=#FFFFFF>";
        public const string mine = "<color=#5A6A00>";
        public const string opponents = "<color=#4D4D4D>";
        public const string friends = "<color=#296786>";
    }
}
