using System.Numerics;
using Quendrix.Engine;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Model.Nations;
using SkiaSharp;

namespace Quendrix.Game.Ui.Style;

/// <summary>The flag of a country, by its code of two or three letters.</summary>
public sealed class Flag : Image
{
    private const string Unknown = "flags/unknown";
    private const float Rim = 2;

    public Flag(string code = "", float width = 36)
    {
        Size = new Vector2(width, width * 3 / 4);
        Code = code;
    }

    public string Code
    {
        get;
        set
        {
            field = value;
            Sprite = SpriteOf(value);
        }
    } = "";

    /// <summary>A white rim keeps green flags apart from the green of banners.</summary>
    public bool HasRim
    {
        init
        {
            if (value) Add(new Panel { Place = Place.Inside(new Insets(-Rim)), BorderColor = Ink.White, BorderWidth = Rim, Radius = Size.X / 12 + Rim });
        }
    }

    /// <summary>A plain banner where there is no such country.</summary>
    public static Sprite SpriteOf(string code)
    {
        var nation = NationUtil.Nations.FirstOrDefault(nation => nation.ThreeLetterCode == code || nation.TwoLetterCode == code);
        var name = nation is null ? Unknown : $"flags/{nation.TwoLetterCode.ToLowerInvariant()}";
        return Stage.Current.Services.Sprites[name];
    }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        canvas.Save();
        using var shape = new SKRoundRect(new SKRect(0, 0, size.X, size.Y), size.X / 12);
        canvas.ClipRoundRect(shape, antialias: true);
        base.Draw(canvas, size);
        canvas.Restore();
    }
}
