using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Flights;
using Quendrix.Game.Ui.Hints;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;

namespace Quendrix.Game.Home.TopBar;

/// <summary>The manager's level in a ring of experience, which fills when new experience flies in.</summary>
internal sealed class ManagerRing : LevelRing, IExplained
{
    private const float SecondsPerLevel = 1;

    private readonly ProfilePicture picture = new(36) { Place = Place.BottomRight(-8, -8, 36, 36) };
    private float shown;

    public ManagerRing() => Add(picture);

    private static ClubData Club => UserManager.Instance.ClubData!;

    public Element Explain() =>
        HintBubble.Text(Localize("manager_xp_missing", Club.ManagerXpRange - Club.ManagerXp, Club.ManagerLevel + 1));

    public void Refresh()
    {
        picture.FacebookId = UserManager.Instance.UserData!.FacebookId;
        Show(Club.ManagerLevel, Club.ManagerXpRange > 0 ? (float)Club.ManagerXp / Club.ManagerXpRange : 0);
    }

    public void GrowTo(int level, float progress)
    {
        var (from, to) = (shown, level + progress);
        if (to <= from) return;
        Animate((to - from) * SecondsPerLevel, grown => Show(0, float.Lerp(from, to, grown)), EaseType.linear, FloatFlying.ArrivalSeconds,
            property: nameof(GrowTo));
    }

    /// <param name="progress">Each whole one is a level more.</param>
    private void Show(int level, float progress)
    {
        shown = level + progress;
        Level = $"{MathF.Floor(shown)}";
        Progress = shown - MathF.Floor(shown);
    }
}
