namespace Quendrix.Game.Ui.Older.Layouts;

/// <summary>Where drills are chosen: tabs, their cards, and the place onto which they are dropped.</summary>
internal sealed class LayoutTraining : PageLayout
{
    private const float max_selectDrillContent_height = 1046;
    private const float mid_selectDrillContent_height = 800;
    private const float selectDrillContent_side = 60;
    private const float selectDrillContent_side_max = 140;
    private const float selectDrillContent_top = 6;
    private const float selectDrill_tabGroup_height = 100;
    private const float selectDrill_dropAreaGroup_height = 200;
    private const float selectDrill_spaceInside = 6;

    /// <summary>Of the cards on very wide screens.</summary>
    private const float fixed_proportion = 1630 / 431.5689f;

    public override IEnumerable<LayoutGroup> UpdateLayout(float width, float height)
    {
        var (viewWidth, viewHeight) = SizeOfDrills(width, height);
        var isLess16x9 = LayoutRatio.IsLessThenRatio16x9(width / height);
        var (left, top) = ((width - viewWidth) / 2, isLess16x9 ? (height - viewHeight) / 12 * 5 : selectDrillContent_top);
        var cards = LayoutTableCards.SetFixedSpace(viewWidth, CardHeight(viewHeight));
        var cardsTop = top + selectDrill_tabGroup_height + selectDrill_spaceInside;
        yield return new("selectDrill_tabGroup", left, top, viewWidth, selectDrill_tabGroup_height);
        for (var i = 0; i < cards.NumberShown; i++)
        {
            var x = left + i * (cards.CardWidth + LayoutTableCards.card_min_space);
            foreach (var part in LayoutCard.UpdateLayout(x, cardsTop, cards.CardWidth, CardHeight(viewHeight))) yield return part;
        }
        yield return new("selectDrill_dropAreaGroup", left, cardsTop + CardHeight(viewHeight) + selectDrill_spaceInside, viewWidth,
            selectDrill_dropAreaGroup_height);
    }

    public static (float Width, float Height) SizeOfDrills(float width, float height)
    {
        var ratio = width / height;
        if (LayoutRatio.IsLessThenRatio16x9(ratio))
            return (width - 2 * selectDrillContent_side,
                LayoutRatio.GetBetweenValue(mid_selectDrillContent_height, max_selectDrillContent_height, LayoutRatio.RatioContent_16x9,
                    LayoutRatio.RatioContent_4x3, ratio));
        var high = height - 2 * selectDrillContent_top;
        if (ratio > LayoutRatio.RatioContent_18_5x9) return (CardHeight(high) * fixed_proportion, high);
        var side = LayoutRatio.GetBetweenValue(selectDrillContent_side, selectDrillContent_side_max, LayoutRatio.RatioContent_16x9,
            LayoutRatio.RatioContent_18_5x9, ratio);
        return (width - 2 * side, high);
    }

    private static float CardHeight(float viewHeight) =>
        viewHeight - selectDrill_tabGroup_height - selectDrill_dropAreaGroup_height - 2 * selectDrill_spaceInside;
}
