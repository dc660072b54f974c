using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Players.Widgets;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players.Profile;

/// <summary>How a player is, and what he can in a few bars. The manager can pick packs for his own, and sees before what they do.</summary>
internal sealed class PlayerViewOverviewDefault : Row, IShowsModel
{
    private const float ShirtSize = 176;

    private readonly ShownPlayer player;
    private readonly JerseyImage shirt = new() { Width = ShirtSize, Height = ShirtSize };
    private readonly Label body = new() { Style = Lettering.Note, TextAlign = Align.Center, Wraps = true };
    private readonly StateMeter condition;
    private readonly StateMeter morale;
    private readonly StateMeter injury;
    private readonly StateMeter batting;
    private readonly StateMeter bowling;
    private readonly StateMeter fielding;
    private readonly Column train;
    private readonly Column picks;
    private readonly Row packs = new(10, align: Align.Center);
    private Recovery recovery;

    public PlayerViewOverviewDefault(ShownPlayer player) : base(48, new Insets(40, 28), vertical: Align.Stretch)
    {
        this.player = player;
        recovery = NewRecovery;
        var isOwn = player.Own is not null;
        condition = new StateMeter("condition", isOwn, StepIfOwn(static (recovery, step) => recovery.ChangeRest(step)));
        morale = new StateMeter("morale", isOwn, StepIfOwn(static (recovery, step) => recovery.ChangeMorale(step)));
        injury = new StateMeter("injury", isOwn, StepIfOwn(static (recovery, step) => recovery.ChangeHealing(step)));
        (batting, bowling, fielding) = (new StateMeter("batting", isOwn), new StateMeter("bowling", isOwn), new StateMeter("fielding", isOwn));
        train = new Column { Children = [new TextButton(Localize("train"), Train)], Active = isOwn };
        picks = new Column(12)
        {
            Children =
            [
                packs,
                new Row(10)
                {
                    Children =
                    [
                        new TextButton(Localize("hire"), Use) { Grow = 1 },
                        new IconButton("close", Forget, size: 56) { Weight = ButtonWeight.Outlined },
                    ],
                },
            ],
        };
        Add(new Column(14, horizontal: Align.Center) { Width = 250, Children = [shirt, body, train, picks] });
        Add(new Column(8, align: Align.Center) { Grow = 1, Children = [condition, morale, injury, batting, bowling, fielding] });
    }

    private IEnumerable<(UIManager.IconType Type, int Count)> Picked => new[]
    {
        (UIManager.IconType.Health, recovery.HealthPacks), (UIManager.IconType.Morale, recovery.MoralePacks), (UIManager.IconType.Rest, recovery.RestPacks),
    }.Where(static picked => picked.Item2 > 0);

    private Recovery NewRecovery => new(player.View, DataManager.Instance.InAppItemSettings);

    /// <summary>News comes all the time. What was picked stays.</summary>
    public void ShowModel()
    {
        var view = player.View;
        recovery = recovery.Renew(view);
        shirt.Jersey = player.Jersey;
        shirt.Number = view.ShirtNumber;
        body.Text = Describe(view);
        ShowState();
        batting.Show(view.BattingCAScore);
        bowling.Show(view.BowlingCAScore);
        fielding.Show(view.FieldingCAScore);
    }

    private void Forget()
    {
        recovery = NewRecovery;
        ShowState();
    }

    private void Forget(UIManager.IconType packs)
    {
        if (packs == UIManager.IconType.Health) recovery.ChangeHealing(-recovery.HealedDays);
        else if (packs == UIManager.IconType.Morale) recovery.ChangeMorale(-recovery.MoralePacks);
        else recovery.ChangeRest(-recovery.RestPacks);
        ShowState();
    }

    private static string Describe(PlayerViewData view)
    {
        var body = Localize("body_facts", view.Height, view.Weight, Localize($"{view.Hand}"));
        var speciality = UIHelper.GetSPECFromSoecialtyGuid(view.Speciality);
        return speciality == SPEC.NONE ? body : $"{SpecialityText.Of(speciality)}\n{body}";
    }

    private Action<int>? StepIfOwn(Action<Recovery, int> change) => player.Own is null ? null : step =>
    {
        change(recovery, step);
        ShowState(isPreview: true);
    };

    /// <summary>Packs that the club doesn't have can be picked too: whoever wants to use them is led to the shop.</summary>
    private void ShowState(bool isPreview = false)
    {
        condition.Show(recovery.Condition, ColorPalette.Condition, glides: isPreview);
        condition.ShowSteps(recovery.RestPacks, recovery.MostRestPacks);
        morale.Show(recovery.Morale * 20, static percent => ColorPalette.Condition(percent - 1), glides: isPreview);
        morale.ShowSteps(recovery.MoralePacks, recovery.MostMoralePacks);
        ShowInjury(isPreview);
        picks.Active = !recovery.IsEmpty;
        train.Active = !picks.Active && player.Own is not null;
        packs.DestroyChildren();
        foreach (var (type, count) in Picked) packs.Add(new Amount(type, count));
    }

    private void ShowInjury(bool isPreview)
    {
        var days = recovery.InjuryDays;
        var longest = Math.Max(DataManager.Instance.GameSettings.MaxInjuryDays, days);
        injury.Title = Localize(days < 1 ? "injury" : "injured");
        if (days < 1) injury.Show(100, static _ => ColorPalette.Condition(100), Localize("fit"), isPreview);
        else injury.Show(100f * days / longest, static _ => ColorPalette.Condition(0), TextFormat.Days(days), isPreview);
        injury.ShowSteps(recovery.HealedDays, recovery.MostHealedDays);
    }

    private void Use()
    {
        if (Picked.All(static picked => Purse.Check(picked.Type, picked.Count))) new PackUse(player, player.View, Picked, used: Forget).Begin();
    }

    /// <summary>What the card was opened from, as a comparison, would cover the page.</summary>
    private static void Train()
    {
        UIManager.inst!.DespawnAllPopup(sparesWork: true);
        IPageMenu.Current!.OpenPage(Page.Training);
    }
}
