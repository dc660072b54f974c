using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Net;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Rewards;
using Quendrix.Model.Squad;
using Quendrix.Model.Wire;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Training;

/// <summary>Trains the players of the league squad, and brings them into shape with the club's packs. The server counts what it costs.</summary>
public sealed partial class TrainingManager : Singleton<TrainingManager>
{
    /// <summary>The server hasn't answered yet.</summary>
    public bool IsBusy { get; private set; }

    private static UserManager Model => UserManager.Instance;

    private static NetworkController Server => NetworkController.Instance;

    private static InAppItemConfig Items => DataManager.Instance.InAppItemSettings;

    private static DateTime Now => DataManager.Instance.ServerTime;

    private static Preparation Needs => CalculatePreparationLevel(Model.SquadData);

    public static Preparation CalculatePreparationLevel(SquadData squad) =>
        new(squad, Items, Now);

    /// <summary>What the club has of these packs.</summary>
    public static int CountPacks(IconType type) => type switch
    {
        IconType.Rest => Model.UserData!.recoveryPacks,
        IconType.Health => Model.UserData!.healthPacks,
        IconType.Morale => Model.UserData!.moralePacks,
        _ => 0,
    };

    /// <summary>When the club has fewer, the manager is told, and can buy some.</summary>
    /// <returns>Whether there are enough.</returns>
    public static bool CheckPacks(IconType type, int needed)
    {
        if (needed <= CountPacks(type)) return true;
        Tell(Localize("not_enough_packs", needed, CountPacks(type)));
        return false;
    }

    public static void ShowCannotModifySquadWarning() => Tell(Localize("live_starting"));

    /// <param name="done">Runs when the players are in shape, and not when something spoke against it: then the manager was told.</param>
    public void FullyRestLineupAndSub(Action done) => UseRestPacks(Needs.RestPacks, done);

    /// <inheritdoc cref="FullyRestLineupAndSub"/>
    public void FullyHealPlayersInLineupAndSub(Action done) => UseHealthPacks(Needs.HealthPacks, done);

    /// <inheritdoc cref="FullyRestLineupAndSub"/>
    public void FullyRecoverMoraleForLineUpAndSub(Action done) => UseMoralePacks(Needs.MoralePacks, done);

    /// <param name="packs">How many for whom.</param>
    public void UseRestPacks(IReadOnlyDictionary<Guid, int> packs, Action done) =>
        Use(IconType.Rest, packs, done, () => Server.UseRestPacks(packs.Keys, packs.Values));

    /// <inheritdoc cref="UseRestPacks"/>
    public void UseHealthPacks(IReadOnlyDictionary<Guid, int> packs, Action done) =>
        Use(IconType.Health, packs, done, () => Server.UseHealthPacks(packs.Keys, packs.Values));

    /// <inheritdoc cref="UseRestPacks"/>
    public void UseMoralePacks(IReadOnlyDictionary<Guid, int> packs, Action done) =>
        Use(IconType.Morale, packs, done, () => Server.UseMoralePacks(packs.Keys, packs.Values));

    /// <summary>The whole squad gets at once what it would else wait hours for.</summary>
    public void SpeedUpRest(Action done)
    {
        if (CheckPacks(IconType.Rest, Items.RestPackUsedPerCycle)) Ask(done, Server.SpeedUpRestCycle);
    }

    /// <summary>Runs it unless one of the club's matches needs the squad as it is; then the manager is told.</summary>
    public void WhenSquadIsFree(Action run)
    {
        if (IsBusy) return;
        IsBusy = true;
        MatchDataManager.Instance.CanModifySquadData(isFree =>
        {
            IsBusy = false;
            if (isFree) run();
            else ShowCannotModifySquadWarning();
        });
    }

    private static void Tell(string text) => IPageMenu.Current?.ShowBackDropPopup(text);

    private void Use(IconType type, IReadOnlyDictionary<Guid, int> packs, Action done, Func<ServerCall<ServerReply>> ask)
    {
        if (CheckPacks(type, packs.Values.Sum())) Ask(done, ask);
    }

    private void Ask(Action done, Func<ServerCall<ServerReply>> ask) => WhenSquadIsFree(() =>
    {
        IsBusy = true;
        ask().WithLoader().Always(() => IsBusy = false).Then(_ =>
        {
            // What comes next may ask the server again.
            IsBusy = false;
            done();
        });
    });
}
