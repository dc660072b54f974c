using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Game.Social.Fame;

/// <summary>
/// How famous a club is: laurels in the colour of its tier. Those of the best hundred of the highest tier hold their place in the
/// world.
/// </summary>
internal sealed class ClubFameBadge : Element
{
    public const int HighestTier = 8;
    private const int Top = 100;

    private static readonly SKColor[] Colors = [0xFF9AA7A1, 0xFF8D6E4F, 0xFF3E8E5A, 0xFF2F7FC2, 0xFF7A4FC2, 0xFFC24F8A, 0xFFD9772B, 0xFFE0A400];

    private readonly Image laurels;
    private readonly Label number;

    public ClubFameBadge(float size)
    {
        Size = new(size);
        laurels = Add(new Image { Place = Place.Fill, SpriteName = "emblems/laurels" });
        number = Add(new Label
        {
            Place = Place.Fill, Style = new TextStyle(size * 0.36f, FontWeight.Bold) { Color = Ink.Dark }, TextAlign = Align.Center,
            VerticalAlign = Align.Center,
        });
    }

    public static bool IsTop100(long worldRanking) => worldRanking is >= 1 and <= Top;

    /// <summary>0 where nobody knows.</summary>
    public static int TierOf(long clubFame) =>
        int.TryParse(DataManager.Instance.ClubFameSettings.GetClubTier(clubFame), out var tier) ? tier : 0;

    public void SetClubFameBadge(long clubFame, long worldRanking)
    {
        var tier = TierOf(clubFame);
        laurels.Tint = Colors[Math.Clamp(tier, 1, HighestTier) - 1];
        number.Text = tier == HighestTier && IsTop100(worldRanking) ? $"{worldRanking}" : tier == 0 ? "" : $"{tier}";
    }
}
