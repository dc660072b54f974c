using Quendrix.Game.Chat;
using Quendrix.Game.Core;
using Quendrix.Model.Alliance;

namespace Quendrix.Game.Tests.Chat;

public sealed class ChannelOptionTests
{
    [Fact]
    public void What_invites_to_choose_and_full_channels_cant_be_chosen()
    {
        using var game = TestGame.LoggedIn();
        var most = DataManager.Instance.AllianceConfigHelper.GetMaxAlliancePerChannel();
        var options = ChannelOption.Of([Channel("Roomy", most - 1), Channel("Crowded", most)]);
        Assert.Equal(
        [
            ("Choose a channel", false), ("Roomy", true), ("Crowded (Full)", false),
        ], options.Select(static option => (option.Text, option.CanBeChosen)));
    }

    private static ChannelData Channel(string name, int alliances) =>
        new() { Name = name, AllianceList = Enumerable.Range(0, alliances).ToDictionary(static _ => Guid.NewGuid(), static _ => true) };
}
