using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Flights;
using Quendrix.Game.Ui.Style;
using Quendrix.Harness;
using Quendrix.Model.Rewards;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Tests.Ui;

public sealed class FlightTests : IDisposable
{
    private readonly UiWindow window;
    private Counters counters = null!;
    private readonly Panel reward = new() { Place = Place.Center(200, 100), Fill = Surface.Card };

    public FlightTests()
    {
        window = new UiWindow(() => new Element { Place = Place.Fill, Children = [counters = new Counters(), reward] });
        window.Popups.RewardCounters = counters;
    }

    public void Dispose() => window.Dispose();

    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 3)]
    [InlineData(3, 3)]
    [InlineData(4, 7)]
    [InlineData(37, 12)]
    [InlineData(80, 16)]
    [InlineData(176, 20)]
    [InlineData(500, 30)]
    [InlineData(501, 10)]
    public void Larger_rewards_fly_as_more_icons(int amount, int icons) => Assert.Equal(icons, GetProperFlyingObjectAmount(amount));

    [Fact]
    public void Icons_fly_to_their_counter_and_are_gone()
    {
        window.Popups.SetFlyObject(IconType.Money, reward, itemAmount: 5, flyAmount: 40);
        window.Popups.SetFlyObjects(reward, tokens: 2, cash: 0, healthPacks: 0, moralPacks: 0, restPacks: 1);
        Assert.Equal(["Money 5 in 40", "Token 2 in 3", "Rest 1 in 3"], counters.Counted);
        Assert.Equal(25 + 3 + 3, Icons.Length);
        window.Pass(0.6f);
        window.Picture("flight");
        window.Pass(0.3f);
        Assert.InRange(Icons.Average(static icon => icon.WorldPosition.Y), 150, 512);
        window.Pass(0.5f);
        Assert.Empty(Icons);
    }

    [Fact]
    public void Icons_find_their_counter_though_the_window_changes_its_size()
    {
        window.Popups.SetFlyObject(IconType.Money, reward, itemAmount: 5);
        window.Pass(0.5f);
        window.Resize(900, 1400);
        var arrival = 0f;
        for (; Icons is [var icon, ..]; window.Frames(1)) arrival = icon.WorldPosition.Y;
        Assert.Equal(counters.TargetOf(IconType.Money)!.WorldPosition.Y, arrival, 100f);
    }

    [Fact]
    public void What_nobody_counts_stays_where_it_is()
    {
        ErrorLog.Expect("unsupported IconType: Xp");
        ErrorLog.Expect("unsupported rewardType: Glory");
        window.Popups.SetFlyObject(IconType.Xp, reward, 1);
        window.Popups.SetFlyObject("Glory", reward, 1);
        window.Popups.SetFlyObject(InAppItemType.Faver, reward, 1);
        window.Popups.SetFlyObject("Cash", reward, 7);
        Assert.Equal(["Money 7 in 3"], counters.Counted);
    }

    [Fact]
    public void An_item_pops_up_with_its_number_and_flies_on()
    {
        var seconds = window.Popups.FloatPop.SpawnObject(reward, counters, IconType.Health, "Physio", "+3");
        window.Pass(0.5f);
        Assert.True(window.Shows("+3"));
        window.Picture("pop");
        window.Pass(0.5f);
        Assert.False(window.Shows("+3"));
        window.Pass(seconds - 0.9f);
        Assert.Empty(window.Popups.FloatPop.Children);
    }

    private Image[] Icons => [.. window.Popups.FloatFly.Children.OfType<Image>()];

    private sealed class Counters : Row, IRewardCounters
    {
        public bool IsMatchOpen { get; set; }

        public Counters() : base(16)
        {
            Place = Place.TopRight(32, 28, float.NaN, 56);
            Children = [new CountPill(IconType.Money, "1.25M"), new CountPill(IconType.Token, "148"), new CountPill(IconType.Rest, "25")];
        }

        public List<string> Counted { get; } = [];

        public Element? TargetOf(IconType type) => Find(type.ToString()) as Element;

        public void StartUpdatingItemsAmount()
        {
        }

        public void Refresh(IconType type)
        {
        }

        public void CountUp(IconType type, decimal amount, int steps, bool isScaleAnimation) => Counted.Add($"{type} {amount} in {steps}");

        public void UpdateManagerLevel(float targetPercent, int targetLevel)
        {
        }
    }
}
