using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Players;
using Quendrix.Game.Players.Widgets;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;
using SkiaSharp;

namespace Quendrix.Game.Squad.LineUp;

/// <summary>The most important things about a player, in the bubble beside his shirt.</summary>
internal sealed class SquadPlayerInfoUI : Column
{
    private static readonly SKColor Injured = 0xFF7A231D;
    private static readonly TextStyle Text = Lettering.Small with { Color = Ink.White };

    /// <summary>Whoever is injured is seen to be so before anything is read.</summary>
    public static SKColor ColorFor(PlayerData? player) =>
        player?.IsPlayerInjured(DataManager.Instance.ServerTime) == true ? Injured : Surface.DarkFoot;

    public SquadPlayerInfoUI(PlayerData player) : base(spacing: 8)
    {
        var stars = new QualityStarGroup(22);
        stars.SetQuality(player.CA);
        var role = new UINodeRole(30);
        role.Set(player);
        var injured = player.IsPlayerInjured(DataManager.Instance.ServerTime);
        Add(new Row(12)
        {
            Children =
            [
                new Label { Text = $"{player.ShirtNumber}  {PlayerUtils.GetShortName(player)}", Style = Lettering.Strong with { Color = Ink.White } },
                role,
            ],
        });
        Add(new Row { Children = [stars] });
        if (TextOfSpeciality(player) is { } speciality) Add(new Label { Text = speciality, Style = Text });
        Add(Fact("column_condition", $"{player.ConditionInt}%", ColorPalette.Condition(player.ConditionInt)));
        Add(Fact("column_morale", Localize(UIRefMoral.GetText(player.Morale)), Ink.White));
        if (injured) Add(new Label { Text = Localize("injured"), Style = Text });
    }

    /// <summary>The one that he has, else the one that he learns: in his own club.</summary>
    private static string? TextOfSpeciality(PlayerData player)
    {
        var known = DataManager.Instance.SpecialityData;
        return player.HasSpeciality ? SpecialityText.Of(player.GetSpecialty(known))
            : player.IsTrainingSpeciality && !UserManager.Instance.IsAllianceSquadActive
                ? Localize("learning", SpecialityText.Of(player.GetCurrentSpecialityTraining(known)))
            : null;
    }

    private static Row Fact(string name, string value, SKColor color) => new(12)
    {
        Children =
        [
            new Label { Text = Localize(name), Style = Text with { Color = Ink.Mint } }, new Gap(),
            new Label { Text = value, Style = Text with { Color = color } },
        ],
    };
}
