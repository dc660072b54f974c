using Quendrix.Server.Data;

namespace Quendrix.Server.Account;

/// <summary>Where the community meets, and what managers get for joining it. Without an address the game knows its own.</summary>
internal sealed class DiscordConfig : Sheet
{
    private static readonly string[] Items = ["Token", "HealthPack", "RestPack", "MoralePack", "Cash"];

    public override string Name => "DiscordConfig";

    /// <summary>As the sheet says it now. What isn't an amount of something brings nothing.</summary>
    public static Dictionary<string, int> ReadReward(Work work)
    {
        var lines = new DiscordConfig().Read(work.Options.Folder, work.Now).Split('\n', StringSplitOptions.TrimEntries)
            .Select(static line => line.Split(',')).ToList();
        return lines.Count < 2 ? [] : lines[0].Zip(lines[1]).Skip(1)
            .Where(static cell => Items.Contains(cell.First) && int.TryParse(cell.Second, out var amount) && amount > 0)
            .DistinctBy(static cell => cell.First).ToDictionary(static cell => cell.First, static cell => int.Parse(cell.Second));
    }

    protected override IEnumerable<string> MakeLines(DateTime now) =>
        [$"Link,{string.Join(',', Items)}", $",{string.Join(',', Items.Select(static item => Balance.Rewards.Discord.GetValueOrDefault(item)))}"];
}
