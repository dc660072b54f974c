using System.Numerics;
using Quendrix.Engine.Motion;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Flights;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Home.TopBar;

/// <summary>How much the club has of one thing. It counts up while a reward flies in.</summary>
internal sealed class ItemCounter(IconType type, Func<UserData, decimal> countOf) : CountPill(type, add: () => Purse.GetMore(type))
{
    public const float CountingSeconds = 0.3f;
    private const float LargestScale = 1.3f;

    private decimal shown;

    /// <summary>A page's name gets shorter, numbers don't.</summary>
    protected override bool CanBeNarrower => false;

    private decimal Now => countOf(UserManager.Instance.UserData!);

    /// <summary>Shows what the club has now.</summary>
    /// <param name="mayRise">False: only what was spent is shown.</param>
    public void Refresh(bool mayRise = true)
    {
        if (mayRise || Now < shown) Show(Now);
    }

    /// <summary>
    /// Never shows more than the club has. What else it has got meanwhile may have a flight of its own, and is shown when all is
    /// over.
    /// </summary>
    public void CountUp(decimal amount, int steps, bool pulses)
    {
        var step = Type == IconType.Money ? amount / steps : Math.Max(1, Math.Round(amount / steps));
        var counted = 0m;
        Animate(CountingSeconds, Count, EaseType.linear, FloatFlying.ArrivalSeconds);

        void Count(float progress)
        {
            var arrived = Math.Min((int)(progress * steps) + 1, steps);
            var due = progress < 1 ? Math.Min(arrived * step, amount) : amount;
            // Another reward may be counted at the same time.
            Show(Math.Min(shown + due - counted, Now));
            counted = due;
            if (pulses) Scale = new Vector2(progress < 1 && arrived % 2 == 1 ? LargestScale : 1);
        }
    }

    private void Show(decimal count)
    {
        shown = count;
        Text = Type == IconType.Money ? count.FormatNumberToMillions(isPositiveOnly: false) : $"{count:0}";
    }
}
