using System.Buffers.Binary;
using SkiaSharp;

namespace Quendrix.Harness;

/// <summary>The screen of Xvfb, which keeps it in a file when it is started with -fbdir.</summary>
internal static class VirtualScreen
{
    /// <summary>Null without such a screen; QUENDRIX_SCREEN names its file.</summary>
    public static SKBitmap? Read()
    {
        if (Environment.GetEnvironmentVariable("QUENDRIX_SCREEN") is not { Length: > 0 } file) return null;
        var dump = File.ReadAllBytes(file);
        var (width, height, bytesPerLine) = (Number(dump, 4), Number(dump, 5), Number(dump, 12));
        var (headerSize, colours) = (Number(dump, 0), Number(dump, 19));
        var picture = new SKBitmap(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Opaque));
        var pixels = dump.AsSpan(headerSize + colours * 12);
        for (var y = 0; y < height; y++)
            pixels.Slice(y * bytesPerLine, width * 4).CopyTo(picture.GetPixelSpan()[(y * picture.RowBytes)..]);
        return picture;
    }

    /// <summary>The header is a row of numbers, each highest byte first.</summary>
    private static int Number(byte[] dump, int index) => BinaryPrimitives.ReadInt32BigEndian(dump.AsSpan(index * 4));
}
