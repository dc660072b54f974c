using Newtonsoft.Json;
using Quendrix.Engine;
using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;

namespace Quendrix.Game.Debug.Tools;

/// <summary>
/// Changes the squad as the game sees it, to look at its marks and colours. The server's squad comes back with the next login.
/// </summary>
internal sealed class ClubTools : DebugTool
{
    /// <summary>Each has a face of its own.</summary>
    private const int Morales = 5;

    private const float SecondsToOpen = 0.5f;

    public override string Name => "Club";

    public override IEnumerable<(string Name, Action Run)> Actions =>
    [
        ("Morale of all kinds", static () => Change(static (player, i, _) => player.Morale = 100 * (i % Morales) / Morales + 10)),
        ("Quality of all kinds", static () => Change(SetQuality)),
        ("Injuries by chance", static () => Change(static (player, _, _) => Injure(player, days: Random.Shared.Next(5)))),
        ("Contracts that end", static () => Change(ShortenByChance)),
        ("Keep my squad in a file", Keep),
        ("Show the kept squad", ShowKept),
        ("Rest everybody", static () => Server.ResetPlayersCondition(Squad.ID).WithLoader().Then(static _ => Say("The server has rested the squad."))),
    ];

    private static NetworkController Server => NetworkController.Instance;

    private static SquadData Squad => UserManager.Instance.SquadData;

    private static string SquadFile => Path.Combine(Stage.Current.Services.DataFolder, "Squad.json");

    private static void Keep()
    {
        File.WriteAllText(SquadFile, JsonConvert.SerializeObject(Squad, Formatting.Indented));
        Say($"The squad is in {SquadFile}");
    }

    /// <summary>It may be somebody else's, who has sent his file.</summary>
    private static void ShowKept()
    {
        var kept = JsonConvert.DeserializeObject<SquadData>(File.ReadAllText(SquadFile))!;
        DebugTools.Instance.Run(ShowOnPage(() => kept));
    }

    private static void Change(Action<PlayerData, int, int> change) => DebugTools.Instance.Run(ShowOnPage(() =>
    {
        var squad = SquadData.Clone(Squad);
        foreach (var (i, player) in squad.Players.Index()) change(player, i, squad.Players.Count);
        return squad;
    }));

    /// <summary>On the squad's page one sees it. What the server says as that opens would undo it.</summary>
    private static IEnumerator<Wait> ShowOnPage(Func<SquadData> make)
    {
        UIManager.inst!.GetPopup<DebugPopup>()?.Dismiss();
        IPageMenu.Current!.OpenPage(Page.Squad);
        yield return Wait.Seconds(SecondsToOpen);
        yield return Wait.While(static () => Server.IsAsking);
        UserManager.Instance.SquadData = make();
        UserManager.Instance.TellChange();
    }

    private static void SetQuality(PlayerData player, int index, int count)
    {
        var ability = DataManager.Instance.BaseCAValue;
        player.CA = ability * 0.3f + (ability * 3.5f - ability * 0.3f) / count * index;
    }

    private static void Injure(PlayerData player, int days)
    {
        player.Heal();
        if (days == 0) return;
        var now = DataManager.Instance.ServerTime;
        (player.InjuryID, player.RecoveryRemain, player.injuryDate, player.injuryRecoveryDate) = (1, days, now, now.AddDays(days));
    }

    /// <summary>Heals the player, as the mark of an injury would hide that of a contract that ends.</summary>
    private static void ShortenByChance(PlayerData player, int index, int count)
    {
        player.Heal();
        if (Random.Shared.NextSingle() is < 0.5f and var chance) player.ContractDuration = chance < 0.2f ? 1 : 0;
    }
}
