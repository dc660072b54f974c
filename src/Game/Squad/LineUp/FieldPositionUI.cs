using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Carrying;
using Quendrix.Game.Ui.Hints;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;
using Quendrix.Model.Squad.Moves;
using Quendrix.Model.Squad.SquadValidation;
using SkiaSharp;

namespace Quendrix.Game.Squad.LineUp;

/// <summary>
/// A position on the squad's field, with the player who stands there. Those where nobody does are seen only while somebody is carried.
/// The keeper's and the first bowler's have a mark of their own, while one of the two is carried away or somebody is to follow him.
/// </summary>
internal sealed class FieldPositionUI : CarrySpot, IExplained
{
    private const float RingWidth = 4;
    private const float IconSize = 44;
    private const float SmallestShirt = 0.8f;

    private static readonly Vector2 Zone = new(66, 52);
    private static readonly SKColor Ring = 0xCCFFFFFF;

    private readonly JerseyPlayerUI shirt = new();
    private readonly Part player;
    private readonly bool isSpecial;
    private SquadEditor? editor;

    public FieldPositionUI(string position)
    {
        Name = position;
        Spot = new SquadSpot.Field(position);
        Size = JerseyPlayerUI.Measure;
        Radius = 24;
        Add(player = new Part(this, mark => mark == CarryMark.Source || GreyCover.IsNeeded(this) ? 0.35f : 1) { Place = Place.Fill, Children = [shirt] });
        if (IconOf(position) is not { } icon) return;
        isSpecial = true;
        Add(new Part(this, static mark => mark is CarryMark.Source or CarryMark.Aimed ? 1 : 0)
        {
            Place = Place.At(0.5f, 1, IconSize, IconSize, 0, IconSize), Children = [new Image { Place = Place.Fill, SpriteName = icon }],
        });
    }

    public PlayerData? Player { get; private set; }

    /// <summary>What the player on it needs.</summary>
    public Vector2 Room => shirt.Room;

    /// <summary>From 0 to 1, while the player goes or comes.</summary>
    public float Presence
    {
        set
        {
            player.Opacity = value;
            player.Scale = new Vector2(float.Lerp(SmallestShirt, 1, value));
        }
    }

    public SKColor BubbleColor => SquadPlayerInfoUI.ColorFor(Player);

    protected override bool IsClickable => Player is not null;

    public void Show(PlayerData? player, SquadEditor editor)
    {
        (Player, this.editor) = (player, editor);
        IsVacant = player is null;
        shirt.Active = !IsVacant;
        if (player is not null) shirt.Show(player, editor);
    }

    public Element? Explain() => Player is null ? null : new SquadPlayerInfoUI(Player);

    protected override bool Covers(Vector2 local) => (!IsVacant || Mark != CarryMark.None) && base.Covers(local);

    protected override void DrawMark(SKCanvas canvas, Vector2 size, CarryMark mark)
    {
        var middle = new SKPoint(size.X / 2, size.Y / 2);
        using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = RingWidth, Color = isSpecial ? Ink.Gold : Ring };
        switch (mark)
        {
            case CarryMark.Source when isSpecial:
                canvas.DrawOval(middle, new SKSize(Zone.X, Zone.Y), paint);
                break;
            case CarryMark.Aimed:
                paint.Style = SKPaintStyle.StrokeAndFill;
                paint.Color = Surface.Green.WithAlpha(0xB0);
                canvas.DrawOval(middle, new SKSize(Zone.X, Zone.Y), paint);
                break;
            case CarryMark.Allowed:
                if (IsMadeForCarried()) DrawGlow(canvas, middle);
                canvas.DrawOval(middle, new SKSize(Zone.X, Zone.Y), paint);
                break;
            case CarryMark.Refused:
                paint.Color = Ring.WithAlpha(0x70);
                canvas.DrawCircle(middle, 20, paint);
                canvas.DrawLine(middle.X - 14, middle.Y - 14, middle.X + 14, middle.Y + 14, paint);
                break;
        }
    }

    /// <summary>A keeper by speciality looks for the keeper's place.</summary>
    private bool IsMadeForCarried() => Name == ValidationUtil.FIELD_WK && Nearest<CarryArea>()?.Source is SquadSpot source
        && editor?.PlayerAt(source)?.GetSpecialty(DataManager.Instance.SpecialityData) == SPEC.WICKETKEEPER;

    private static void DrawGlow(SKCanvas canvas, SKPoint middle)
    {
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 14);
        using var paint = new SKPaint { Color = Ink.Gold, MaskFilter = blur };
        canvas.DrawOval(middle, new SKSize(Zone.X, Zone.Y), paint);
    }

    private static string? IconOf(string position) => position switch
    {
        ValidationUtil.FIELD_WK => "speciality_wicketkeeper",
        ValidationUtil.FIELD_BL => "cricket_ball",
        _ => null,
    };

    /// <summary>It is seen as much as what happens to its position asks for.</summary>
    private sealed class Part : Element
    {
        private readonly FieldPositionUI position;
        private readonly Func<CarryMark, float> visibility;

        public Part(FieldPositionUI position, Func<CarryMark, float> visibility)
        {
            (this.position, this.visibility) = (position, visibility);
            IgnoresPointer = true;
        }

        protected override float ShownOpacity => visibility(position.Mark) * base.ShownOpacity;
    }
}
