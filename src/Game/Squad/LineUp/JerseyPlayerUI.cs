using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Players.Widgets;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Squad.LineUp;

/// <summary>A player in his club's shirt, with his name, how good and how fit he is, and either what he can do or how he feels.</summary>
public sealed class JerseyPlayerUI : Element
{
    public static readonly Vector2 Measure = new(108, 144);

    private const float ShirtSize = 82;
    private const float UsualNameWidth = 120;
    private const int LongName = 14;
    private const float IconSize = 28;

    /// <summary>Of as many as can be told apart. Whoever has more shows the percentage.</summary>
    private const float StarsWidth = 77;
    private const int MostStars = 5;
    private const int StarsInTutorial = 3;

    /// <summary>So far one player may stand before another.</summary>
    private const float Overlap = 16;

    private readonly JerseyImage shirt = new() { IsOwn = true, Place = Place.At(0.5f, 1, ShirtSize, ShirtSize) };

    /// <summary>Covers so much of the shirt as its player lacks in strength.</summary>
    private readonly JerseyImage tired = new() { IsOwn = true, Grey = true, Place = Place.At(0.5f, 1, ShirtSize, ShirtSize) };
    private readonly Label name = new();
    private readonly QualityStarGroup quality = new(14) { Width = StarsWidth };
    private readonly Label percent = new() { Style = Lettering.Small with { Color = Ink.Star, Size = Lettering.Smallest, LineHeight = 0.8f } };
    private readonly Panel plate;
    private readonly Meter condition = new(8) { Place = Place.At(0.5f, 0, ShirtSize, 8), Fill = Surface.DarkFoot };
    private readonly UINodeRole role = new(26) { IsShort = true, Place = Place.TopLeft(4, 50, float.NaN, 26) };
    private readonly UINodeSpec speciality = new(IconSize) { Place = Place.TopRight(4, 50, IconSize, IconSize) };
    private readonly MoraleFace morale = new(IconSize) { Place = Place.TopRight(4, 50, IconSize, IconSize) };
    private readonly UIStat status = new(IconSize) { Place = Place.TopRight(4, 0, IconSize, IconSize) };

    public JerseyPlayerUI()
    {
        Size = Measure;
        IgnoresPointer = true;
        Add(shirt);
        Add(tired);
        Add(plate = new Panel
        {
            Place = Place.At(0.5f, 0, float.NaN, 46, 0, 12), Fill = Surface.Deep.WithAlpha(0xC8), Radius = 10,
            Flow = new ColumnFlow { Padding = new Insets(8, 0), Horizontal = Align.Center, Vertical = Align.Center }, Children = [name, quality, percent],
        });
        foreach (var mark in new Element[] { condition, role, speciality, morale, status }) Add(mark);
    }

    /// <summary>With his name, which can be wider than the shirt.</summary>
    public Vector2 Room => new(Math.Max(UsualNameWidth, plate.ContentWidth), Measure.Y - Overlap);

    public void Show(PlayerData player, SquadEditor editor)
    {
        (shirt.Number, shirt.IsKeeper) = (player.ShirtNumber, player.IsWicketKeeper(editor.Squad));
        (tired.Number, tired.IsKeeper) = (shirt.Number, shirt.IsKeeper);
        tired.FillAmount = editor.ShowsCondition ? 1 - player.ConditionInt / 100f : 0;
        name.Text = PlayerUtils.GetShortName(player);
        name.Style = Lettering.Small with { Color = Ink.White, Size = name.Text.Length > LongName ? Lettering.Smallest : Lettering.Small.Size };
        (condition.Value, condition.BarFill) = (player.ConditionInt / 100f, ColorPalette.Condition(player.ConditionInt));
        // In the tutorial nobody is to be chosen for his stars.
        if (TutorialManager.Instance.IsTutorialCompleted) quality.SetQuality(player.CA);
        else quality.Value = StarsInTutorial;
        (quality.Active, percent.Active) = (quality.Value <= MostStars, quality.Value > MostStars);
        percent.Text = DataManager.Instance.Quality.GetQualityPercent(player.CA).ToString("0%", System.Globalization.CultureInfo.InvariantCulture);
        status.SetStat(player.IsPlayerInjured(DataManager.Instance.ServerTime), player.ConditionInt,
            player.IsPreWaning && !UserManager.Instance.IsAllianceSquadActive);
        speciality.Set(player);
        speciality.Active &= !editor.ShowsCondition;
        role.Set(player);
        (role.Active, morale.Active) = (!editor.ShowsCondition, editor.ShowsCondition);
        morale.Morale = player.Morale;
    }
}
