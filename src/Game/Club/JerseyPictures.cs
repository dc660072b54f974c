using Quendrix.Engine;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Platform;
using Quendrix.Game.Core;
using Quendrix.Model.Club;
using SkiaSharp;

namespace Quendrix.Game.Club;

/// <summary>A jersey as two pictures, which are kept in files.</summary>
internal sealed record JerseyPictures(string ID, Sprite Main, Sprite Gray)
{
    private const string MainJersey = "main.png";
    private const string GrayScaleJersey = "gray.png";

    private static readonly SKImageInfo Format = new(512, 512, SKColorType.Rgba8888);

    /// <summary>A frame waits for it, so speed counts more than a few kilobytes.</summary>
    private static readonly SKPngEncoderOptions QuickPng = new(SKPngEncoderFilterFlags.Sub, zLibLevel: 1);

    public static string CacheLocation => Path.Combine(Stage.Current.Services.DataFolder, "JerseyImg");

    /// <summary>Reads both, or makes both anew when one is missing or damaged.</summary>
    public static JerseyPictures Prepare(ClubJerseyData jersey)
    {
        // Ids come from outside and must not lead out of the folder. Those of colours keep their "#".
        var path = Path.Combine(CacheLocation, Uri.EscapeDataString(jersey.ID).Replace("%23", "#"));
        var (mainFile, grayFile) = (path + MainJersey, path + GrayScaleJersey);
        if (Load(mainFile) is { } main && Load(grayFile) is { } gray) return new JerseyPictures(jersey.ID, main, gray);
        SaveHelper.TryCheckOrCreateFolder(CacheLocation);
        main = Make(JerseyManager.GetJerseyImage(jersey), isGray: false, mainFile);
        return new JerseyPictures(jersey.ID, main, Make(main, isGray: true, grayFile));
    }

    private static PixelSprite? Load(string file)
    {
        using var codec = SKCodec.Create(file);
        if (codec?.Info.Size != Format.Size) return null;
        using var pixels = new SKBitmap(Format);
        var isWhole = codec.GetPixels(Format, pixels.GetPixels()) == SKCodecResult.Success;
        return isWhole ? new PixelSprite(SKImage.FromBitmap(pixels)) : null;
    }

    private static PixelSprite Make(Sprite looks, bool isGray, string file)
    {
        using var pixels = new SKBitmap(Format);
        using (var canvas = new SKCanvas(pixels))
        {
            canvas.Clear();
            Stage.Current.Picture.Kept.Draw(canvas, looks, Format.Rect, SKColors.White, isGray);
        }
        using var map = pixels.PeekPixels();
        using var png = map.Encode(QuickPng)!;
        try
        {
            SafeFile.Write(file, png.AsSpan());
        }
        catch (Exception exception)
        {
            Log.Error("JerseyManager: the jersey's picture can't be kept", exception);
        }
        return new PixelSprite(SKImage.FromBitmap(pixels));
    }
}
