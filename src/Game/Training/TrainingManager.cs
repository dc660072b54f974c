using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Rewards;
using Quendrix.Model.Squad;
using Quendrix.Model.Wire;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Training;

/// <summary>
/// Trains the players of the league squad, and brings them into shape with the club's packs. The server counts what it costs.
/// </summary>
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

    public static void ShowCannotModifySquadWarning() => IPageMenu.Current?.ShowBackDropPopup(Localize("live_starting"));

    /// <param name="done">Runs when the players are in shape, and not when something spoke against it: then the manager was told.</param>
    public void FullyRestLineupAndSub(Action done) => RestFully(Needs.RestPacks, done);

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
        if (Purse.Check(IconType.Rest, Items.RestPackUsedPerCycle)) Ask(done, Server.SpeedUpRestCycle);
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

    private void Use(IconType type, IReadOnlyDictionary<Guid, int> packs, Action done, Func<ServerCall<ServerReply>> ask)
    {
        if (Purse.Check(type, packs.Values.Sum())) Ask(done, ask);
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
