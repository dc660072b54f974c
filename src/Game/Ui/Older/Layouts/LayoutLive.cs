namespace Quendrix.Game.Ui.Older.Layouts;

/// <summary>The field keeps its shape; the score board has the rest.</summary>
internal sealed class LayoutLive : PageLayout
{
    private const float max_livematch2D_field_height = 926;
    private const float livematch2D_scoreboard_ratio_max = 1.261983f;
    private const float livematch2D_scoreboard_ratio_min = 1.14f;

    public override IEnumerable<LayoutGroup> UpdateLayout(float width, float height)
    {
        var fieldHeight = Math.Min(max_livematch2D_field_height, height);
        var fieldWidth = fieldHeight * (LayoutRatio.IsLessThenRatio16x9(width / height) ? livematch2D_scoreboard_ratio_min : livematch2D_scoreboard_ratio_max);
        yield return new("livematch2D_scoreboard", 0, 0, width - fieldWidth, fieldHeight);
        yield return new("livematch2D_field", width - fieldWidth, 0, fieldWidth, fieldHeight);
    }
}
