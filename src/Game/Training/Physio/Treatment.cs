using Quendrix.Game.Core;
using Quendrix.Game.Players.Table;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;
using Quendrix.Model.Rewards;
using Quendrix.Model.Squad;
using Quendrix.Model.Training;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Training.Physio;

/// <summary>What one kind of packs does for players: how they are, and how so many packs would leave them.</summary>
internal abstract record Treatment(IconType Pack, string Key, SortButtonType SortBy)
{
    public static readonly Treatment Cure = new Health();

    /// <summary>No more than players need to train.</summary>
    public static readonly Treatment RestToTrain = new Rest(TrainingRules.ConditionNeededToTrain);

    public static readonly IReadOnlyList<Treatment> All = [new Rest(Target: 100), Cure, new Morale()];

    protected static InAppItemConfig Items => DataManager.Instance.InAppItemSettings;

    /// <summary>How players are, in a list of them.</summary>
    public abstract TableColumn<PlayerData> State { get; }

    /// <summary>Those who need it most come first.</summary>
    public void Sort(PlayerTable table) => table.SortBy(SortBy, isDescending: SortBy == SortButtonType.Condition);

    /// <summary>So many make a difference. Fewer would be wasted.</summary>
    public virtual int Step => 1;

    /// <summary>Packs beyond this would be wasted on him.</summary>
    public abstract int GetMost(PlayerData player);

    /// <summary>Packs that bring him into the shape that he needs for what comes next.</summary>
    public virtual int GetNeeded(PlayerData player) => GetMost(player);

    /// <summary>From 0 to 100.</summary>
    public abstract int GetValue(PlayerData player, int packs);

    public virtual string GetText(PlayerData player, int packs) => $"{GetValue(player, packs)}%";

    /// <param name="done">Runs when the server has done it.</param>
    public abstract void Use(IReadOnlyDictionary<Guid, int> packs, Action done);

    /// <summary>What it takes to bring everybody into shape.</summary>
    /// <param name="needed">By player.</param>
    public virtual int GetPriceOfAll(IReadOnlyDictionary<Guid, int> needed) => needed.Values.Sum();

    /// <inheritdoc cref="Use"/>
    public virtual void UseForAll(IReadOnlyDictionary<Guid, int> needed, Action done) => Use(needed, done);

    private sealed record Rest(int Target) : Treatment(IconType.Rest, "rest", SortButtonType.Condition)
    {
        public override TableColumn<PlayerData> State => Columns.Condition;

        public override int GetMost(PlayerData player) => Items.GetRequiredRestPackToRecover(100 - player.ConditionInt);

        public override int GetNeeded(PlayerData player) => Items.GetRequiredRestPackToRecover(Target - player.ConditionInt);

        public override int GetValue(PlayerData player, int packs) => Math.Min(player.ConditionInt + packs * Items.RestPackEffect, 100);

        public override void Use(IReadOnlyDictionary<Guid, int> packs, Action done) => TrainingManager.Instance.UseRestPacks(packs, done);

        public override int GetPriceOfAll(IReadOnlyDictionary<Guid, int> needed) => TrainingManager.GetPriceOfRest(needed);

        public override void UseForAll(IReadOnlyDictionary<Guid, int> needed, Action done) =>
            TrainingManager.Instance.RestFully(needed, done);
    }

    private sealed record Health() : Treatment(IconType.Health, "health", SortButtonType.Injury)
    {
        public override TableColumn<PlayerData> State => Columns.Recovery;

        public override int Step => Items.GetRequiredHealthPackForInjury(1);

        public override int GetMost(PlayerData player) => Items.GetRequiredHealthPackForInjury(player.RecoveryRemain);

        public override int GetValue(PlayerData player, int packs) => 100 - 100 * GetDays(player, packs) / Math.Max(Items.MaxInjuryDays, 1);

        public override string GetText(PlayerData player, int packs) =>
            GetDays(player, packs) is > 0 and var days ? TextFormat.Days(days) : Localize("healthy");

        public override void Use(IReadOnlyDictionary<Guid, int> packs, Action done) => TrainingManager.Instance.UseHealthPacks(packs, done);

        private int GetDays(PlayerData player, int packs) => packs >= GetMost(player)
            ? 0
            : player.RecoveryRemain - Items.HealthPackEffectValue!.Where(row => row.HealthPackUsed <= packs).Select(static row => row.Day).DefaultIfEmpty()
                .Max();
    }

    private sealed record Morale() : Treatment(IconType.Morale, "morale", SortButtonType.Morale)
    {
        public override TableColumn<PlayerData> State => Columns.Morale;

        public override int GetMost(PlayerData player) =>
            player.Morale < 100 ? Items.GetRequiredMoralePackToRecover(100 - player.Morale) : 0;

        public override int GetNeeded(PlayerData player) =>
            player.Morale < Preparation.TargetMorale ? Items.GetRequiredMoralePackToRecover(Preparation.TargetMorale - player.Morale) : 0;

        public override int GetValue(PlayerData player, int packs) =>
            Math.Min(player.Morale + Items.MoralePackEffectValue!.Where(row => row.MoralePackUsed <= packs).Select(static row => row.Effect).DefaultIfEmpty()
                .Max(), 100);

        public override void Use(IReadOnlyDictionary<Guid, int> packs, Action done) => TrainingManager.Instance.UseMoralePacks(packs, done);
    }
}
