using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Game.Videos;
using Quendrix.Model.Account;
using Quendrix.Model.Finance;
using Quendrix.Model.Ground;
using Quendrix.Model.Rewards;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Ground;

/// <summary>What one of the club's buildings gives, what its next level would, and how it gets there.</summary>
internal sealed class UpgradeBuildingPopup : BuildingCard, IShowsModel, IEachFrame
{
    private readonly Row actions = new(16) { Grow = 1, Width = 0 };

    /// <summary>What finishes a building at once takes the place of what begins it.</summary>
    private readonly AnswerOnce once = new();

    private Amount? rushCost;
    private ConstructionProgress? progress;
    private FacilityType facility;
    private bool wasUnderConstruction;
    private FinancialRecordReply? outlook;
    private (GroundState Ground, int Ticket)? foreseen;

    public UpgradeBuildingPopup(Action close) : base(close)
    {
        Foot = [actions];
        Active = false;
    }

    private static ClubData Club => UserManager.Instance.ClubData!;

    private bool IsUnderConstruction => Club.CurrentFacilityUpgrade == facility;

    /// <summary>When the building's next packs are ready; null where it makes none.</summary>
    private DateTime? NextPacks => DataManager.Instance.FacilityReward.TryGetValue($"{(int)facility}", out var time) ? time : null;

    public void SetDetails(FacilityType facility)
    {
        (this.facility, wasUnderConstruction) = (facility, false);
        ShowModel();
    }

    public void ShowModel()
    {
        if (facility == FacilityType.None) return;
        LookAhead();
        actions.DestroyChildren();
        var next = HomeGroundHelper.GetNextLevel(facility);
        var pictured = next?.Level ?? HomeGroundHelper.GetFacilityLevel(facility);
        Show(facility, GroundState.Own, pictured, IsUnderConstruction ? UnderConstruction(next!) : next is null ? Highest() : NextLevel(next));
        HasFoot = actions.Children.Count > 0;
        // Whoever was about to finish the building doesn't begin the next level by that press.
        if (wasUnderConstruction && !IsUnderConstruction) once.Rest();
        wasUnderConstruction = IsUnderConstruction;
    }

    public void EachFrame(float seconds)
    {
        if (IsUnderConstruction) rushCost?.Number = HomeGroundHelper.RushCost();
    }

    /// <summary>Only the server knows what a building would bring. Each level changes that for all of them.</summary>
    private void LookAhead()
    {
        var (ground, ticket) = (GroundState.Own, Club.TicketPrice[CompetitiveType.League]);
        if (foreseen is { } last && last.Ticket == ticket && last.Ground.LooksLike(ground)) return;
        (foreseen, outlook) = ((ground, ticket), null);
        NetworkController.Instance.GetFinancialRecords().Quietly().Otherwise(_ => foreseen = null).Then(reply =>
        {
            outlook = reply;
            ShowModel();
        });
    }

    private IEnumerable<Element> Highest()
    {
        var effect = FacilityEffect.Of(GroundState.Own.RowOf(facility)!);
        yield return Figure(effect.Name, effect.Value);
        foreach (var line in Packs()) yield return line;
    }

    private IEnumerable<Element> NextLevel(HomeGroundConfig.FacilityModel next)
    {
        yield return Growth(next);
        yield return Separator();
        foreach (var line in Packs().Concat(Gain())) yield return line;
        yield return Line("icon_money", Localize("building_cost"), IconType.Money.Format(HomeGroundHelper.UpgradeCost(facility)));
        yield return Line("stopwatch", Localize("building_time"), CountDown.Describe(TimeSpan.FromMinutes(GroundState.Own.RowOf(facility)!.MinuteToUpgrade)));
        var isUnlocked = HomeGroundHelper.IsUpgradeUnlocked(facility);
        if (!isUnlocked)
        {
            yield return Line("manager", Localize("require_at_leastManagerLevel", next.ManagerLevel), new Image
            {
                SpriteName = "lock", Tint = ColorPalette.Font.red, Width = 34, Height = 34,
            });
        }
        else if (HomeGroundHelper.IsBuilding) yield return Line("crane", Localize("builders_free_in"), new Clock(Club.FacilityUpgradeDoneDate));
        actions.Add(new TextButton(Localize("build_level", next.Level), () => once.Do(Upgrade))
        {
            Name = "BuildButton", Grow = 1, Height = 68, Interactable = isUnlocked,
        });
    }

    private IEnumerable<Element> UnderConstruction(HomeGroundConfig.FacilityModel next)
    {
        yield return Growth(next);
        yield return Separator();
        foreach (var line in Gain()) yield return line;
        yield return progress = new ConstructionProgress(GroundState.Own, progress);
        rushCost = new Amount(IconType.Token, HomeGroundHelper.RushCost());
        actions.Add(new TextButton(Localize("finish_now"), () => once.Do(Rush)) { Grow = 1, Height = 68, Weight = ButtonWeight.Gold, Cost = rushCost });
        var hours = DataManager.Instance.VideoAdsSettings.AccelerateBuildingHour;
        yield return new VideoButton(Localize("speedup_x_hours", hours), BuildingVideos.Placement, BuildingVideos.Watch);
    }

    private Row Growth(HomeGroundConfig.FacilityModel next)
    {
        var (now, then) = (FacilityEffect.Of(GroundState.Own.RowOf(facility)!), FacilityEffect.Of(next));
        return new Row(16)
        {
            Children =
            [
                Figure(now.Name, now.Value), new Gap(), new Image { SpriteName = "arrow_right", Width = 48, Height = 48, Tint = Ink.Faint }, new Gap(),
                Figure(Localize("building_at_level", next.Level), then.Value, Align.End, Ink.Green),
            ],
        };
    }

    /// <summary>Nothing for a building that earns no money, and until the server has answered.</summary>
    private IEnumerable<Element> Gain()
    {
        if (outlook?.Gains.TryGetValue(facility, out var gain) == true) yield return Line("tickets", NameGain(gain), $"+{IconType.Money.Format(gain)}");
    }

    /// <summary>Where there is nothing to gain, it says why.</summary>
    private string NameGain(decimal gain)
    {
        if (gain > 0) return outlook!.GainPrices.TryGetValue(facility, out var price) ? Localize("building_gain_at", price) : Localize("building_gain");
        var isSoldOut = outlook!.Gates[foreseen!.Value.Ticket].Fans >= Club.StadiumCapacity;
        return Localize(isSoldOut && facility != FacilityType.Stadium ? "building_gain_seats" : "building_gain_fans");
    }

    private IEnumerable<Element> Packs()
    {
        if (NextPacks is not { } time) yield break;
        var (type, icon) = facility == FacilityType.HealthCare ? (InAppItemType.HealthPack, "icon_health") : (InAppItemType.RestPack, "icon_rests");
        yield return new Label { Text = ItemWorth.Describe(type), Style = Lettering.Note, Wraps = true };
        yield return Line(icon, Localize("building_next_packs"), new Clock(time));
        yield return new CycleMeter(time, TimeSpan.FromDays(GroundState.Own.RowOf(facility) switch
        {
            HomeGroundConfig.HealthCareModel health => health.CycleDate,
            HomeGroundConfig.TherapyModel therapy => therapy.CycleDate,
            _ => 0,
        }));
    }

    private void Upgrade()
    {
        if (HomeGroundHelper.IsBuilding) Tell(Localize("build_one"));
        else if (Purse.CheckCash(HomeGroundHelper.UpgradeCost(facility))) WhenClubIsFree(Confirm);
    }

    /// <summary>A manager who lives on the packs of a building wants to know that they go on coming.</summary>
    private void Confirm()
    {
        if (GroundState.Own.RowOf(facility) is not (HomeGroundConfig.HealthCareModel or HomeGroundConfig.TherapyModel)) Build();
        else
        {
            var packs = Localize(facility == FacilityType.HealthCare ? "health_pack" : "rest_pack");
            ConfirmPopup.Ask(Localize("upgrade_confirm_title"), Localize("upgrade_confirm_content", packs), Build);
        }
    }

    private void Build() => HomeGroundHelper.UpgradeFacility(facility).Then(reply =>
    {
        if (reply.FacilityDoneDate - DataManager.Instance.ServerTime < TimeSpan.FromMinutes(1)) return;
        Tell(Localize("build_begun"));
    });

    private void Rush()
    {
        var cost = HomeGroundHelper.RushCost();
        if (!Purse.CheckTokens(cost)) return;
        var question = Localize("you_can_spend_token_to_speedup_building", CountDown.Describe(GroundState.Own.Left));
        ConfirmPopup.Ask(Localize("finish_now"), question, Finish, new Amount(IconType.Token, cost));

        static void Finish() => WhenClubIsFree(static () => HomeGroundHelper.RushFacility());
    }

    private static void Tell(string text) => IPageMenu.Current?.ShowBackDropPopup(text);

    /// <summary>Not while a match is about to begin or the league is made up. Until that is known, nothing can be pressed twice.</summary>
    internal static void WhenClubIsFree(Action run)
    {
        LoaderPopup.Show();
        MatchDataManager.Instance.CanModifySquadData(isFree =>
        {
            if (!isFree) Tell(Localize("building_in_match"));
            else UserManager.Instance.WhenClubIsFree(run);
            LoaderPopup.Hide();
        });
    }
}
