using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Players.Widgets;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;

namespace Quendrix.Game.Players.Table;

/// <summary>
/// What lists of players show, for a <see cref="PlayerTable"/>. Where a width or a head has to differ:
/// <c>Columns.Age with { Width = 120 }</c>.
/// </summary>
public static class Columns
{
    private const float IconSize = 40;

    /// <summary>
    /// The place in the batting order, else on the field or the bench, in the squad that is being edited. Those on the bench are
    /// pale.
    /// </summary>
    public static TableColumn<PlayerData> Place =>
        Text("place", 64, SortButtonType.Batting, static player => PlaceText.Of(player, WorkingCopy),
            static player => player.GetBattingOrder(WorkingCopy) > 0 ? Lettering.Strong with { Size = 22 } : Lettering.Print) with
            {
                Hint = Localize("hint_place"),
            };

    public static TableColumn<PlayerData> Number => Text("number", 70, SortButtonType.Number, static player => $"{player.ShirtNumber}");

    /// <summary>With his country, and what he is best at.</summary>
    public static TableColumn<PlayerData> Name => NameAs(static () => new PlayerName());

    /// <summary>For tables with room for long names in capitals.</summary>
    public static TableColumn<PlayerData> WideName => NameAs(static () => new PlayerName { LongName = 18 });

    /// <summary>With the number on his shirt too, where it has no column of its own.</summary>
    public static TableColumn<PlayerData> NameAndNumber => NameAs(static () => new PlayerName { HasNumber = true });

    /// <summary>With the number too, and something else below the name than what the player is best at.</summary>
    public static TableColumn<PlayerData> NameWith(Func<PlayerData, string> note) => NameAs(() => new PlayerName { HasNumber = true, Note = note });

    /// <summary>Nothing but the name, for narrow lists.</summary>
    public static TableColumn<PlayerData> ShortName =>
        Text("name", 0, SortButtonType.Name, PlayerUtils.GetShortName) with { Align = Align.Start, Style = Lettering.Medium };

    public static TableColumn<PlayerData> Nationality =>
        Cell("nationality", 90, SortButtonType.Nationality, static () => new Flag(), static (flag, player) => flag.Code = player.Nationality) with
        {
            IsSpare = true,
        };

    public static TableColumn<PlayerData> Role =>
        Cell("role", 84, SortButtonType.Role, static () => new UINodeRole { IsShort = true },
            static (badge, player) => badge.Set(player)) with { Hint = Localize("hint_role") };

    public static TableColumn<PlayerData> Speciality =>
        Cell("speciality", 100, SortButtonType.Speciality, static () => new UINodeSpec(), static (icon, player) => icon.Set(player)) with { IsSpare = true };

    public static TableColumn<PlayerData> Age =>
        Text("age", 64, SortButtonType.Age, static player => $"{player.Age}") with { IsSpare = true };

    public static TableColumn<PlayerData> Condition =>
        Cell("condition", 168, SortButtonType.Condition, static () => new ConditionMeter(), static (meter, player) => meter.Percent = player.ConditionInt) with
        {
            Hint = Localize("hint_condition"),
        };

    public static TableColumn<PlayerData> Morale =>
        Cell("morale", 80, SortButtonType.Morale, static () => new MoraleFace(IconSize), static (face, player) => face.Morale = player.Morale) with
        {
            IsDescendingFirst = true, IsSpare = true,
        };

    /// <summary>An icon for those who are injured, exhausted or soon without a contract.</summary>
    public static TableColumn<PlayerData> Status => Cell("status", 68, SortButtonType.Stat, static () => new UIStat(IconSize), static (icon, player) =>
        icon.SetStat(player.IsPlayerInjured(DataManager.Instance.ServerTime), player.ConditionInt,
            player.IsPreWaning && !UserManager.Instance.IsAllianceSquadActive)) with { IsSpare = true };

    public static TableColumn<PlayerData> Quality =>
        Cell("quality", 168, SortButtonType.Quality, static () => new Ability(), static (ability, player) => ability.CA = player.CA) with
        {
            IsDescendingFirst = true, Hint = Localize("hint_quality"),
        };

    /// <summary>Without stars, for players who have more of them than fit.</summary>
    public static TableColumn<PlayerData> QualityPercent =>
        Text("quality", 112, SortButtonType.Quality, static player => $"{Math.Max(0, DataManager.Instance.Quality.GetCAPercentValue(player.CA)):0}%") with
        {
            IsDescendingFirst = true, Style = Lettering.Strong, Hint = Localize("hint_quality"),
        };

    public static TableColumn<PlayerData> Batting => Skill("batting", SortButtonType.BattingSkill, SkillScores.GetBatting);

    /// <summary>For those who are looking for a player, where there is room for it.</summary>
    public static TableColumn<PlayerData>[] Skills =>
    [
        Batting, Skill("bowling", SortButtonType.BowlingSkill, SkillScores.GetBowling),
        Skill("fielding", SortButtonType.FieldingSkill, SkillScores.GetFielding),
    ];

    public static TableColumn<PlayerData> Matches =>
        Text("matches", 110, SortButtonType.MatchPlayed, static player => $"{player.Stats.MatchesPlayed}");

    public static TableColumn<PlayerData> Runs => Text("runs", 110, SortButtonType.Runs, static player => $"{player.Stats.Runs}");

    public static TableColumn<PlayerData> Wickets =>
        Text("wickets", 110, SortButtonType.WicketKeeper, static player => $"{player.Stats.WicketsDowned}");

    /// <summary>Seasons left on the contract. The last one is red.</summary>
    public static TableColumn<PlayerData> Years =>
        Text("years", 100, SortButtonType.Years, static player => $"{player.ContractDurationWithAge}",
            static player => player.ContractDurationWithAge > 1 ? Lettering.Body : Lettering.Strong with { Color = ColorPalette.Font.red }) with
            {
                Hint = Localize("hint_years"),
            };

    public static TableColumn<PlayerData> Wage =>
        Cell("wage", 150, SortButtonType.Wage, static () => new Amount(UIManager.IconType.Money) { Style = Lettering.Body },
            static (amount, player) => amount.Number = player.Wage) with { Hint = Localize("hint_wage") };

    public static TableColumn<PlayerData> Value =>
        Cell("value", 150, SortButtonType.Value, static () => new Amount(UIManager.IconType.Money) { Style = Lettering.Body },
            static (amount, player) => amount.Number = player.MarketValue);

    public static TableColumn<PlayerData> Price =>
        Cell("price", 130, SortButtonType.TokenPrice, static () => new Amount(UIManager.IconType.Token),
            static (amount, player) => amount.Number = player.TokenPrice);

    public static TableColumn<PlayerData> Fame =>
        Cell("fame", 130, SortButtonType.PlayerFame, static () => new PlayerFame(),
            static (fame, player) => fame.Value = player.PlayerFame) with { Hint = Localize("hint_fame") };

    public static TableColumn<PlayerData> FameChange =>
        Text("fame_change", 130, SortButtonType.PlayerFameChanged,
            static player => player.PlayerFameChanged == 0 ? "±0" : $"{player.PlayerFameChanged:+0;-0}");

    /// <summary>Days until an injured player is fit.</summary>
    public static TableColumn<PlayerData> Recovery =>
        Text("recovery", 130, SortButtonType.Injury, static player => $"{player.RecoveryRemain}");

    private static SquadData WorkingCopy => UserManager.Instance.CurrentSquadManager.ManipulateSquadData;

    private static TableColumn<PlayerData> NameAs(Func<PlayerName> create) =>
        Cell("name", 0, SortButtonType.Name, create, static (name, player) => name.Show(player)) with { Align = Align.Start };

    private static TableColumn<PlayerData> Skill(string key, SortButtonType sortBy, Func<PlayerData, float> score) =>
        Text(key, 70, sortBy, player => $"{score(player):0}") with { IsDescendingFirst = true, IsSpare = true, Hint = Localize("hint_skill") };

    private static TableColumn<PlayerData> Text(string key, float width, SortButtonType sortBy, Func<PlayerData, string> text) =>
        new(Localize($"column_{key}"), width, text) { SortBy = sortBy };

    private static TableColumn<PlayerData> Text(string key, float width, SortButtonType sortBy, Func<PlayerData, string> text, Func<PlayerData,
        TextStyle> style) =>
        Cell(key, width, sortBy, static () => new Label(), (label, player) => (label.Text, label.Style) = (text(player), style(player)));

    private static TableColumn<PlayerData> Cell<TCell>(string key, float width, SortButtonType sortBy, Func<TCell> create, Action<TCell, PlayerData> show)
        where TCell : Element =>
        TableColumn<PlayerData>.Of(Localize($"column_{key}"), width, create, show) with { SortBy = sortBy };
}
