using System.Buffers.Binary;
using Quendrix.Engine.Drawing;
using Quendrix.Harness;
using SkiaSharp;

namespace Quendrix.Game.Tests.Startup;

/// <summary>Windows shows a program's icon without starting it, so it is a file of its own: assets/icon.ico.</summary>
public class ProgramIconTests
{
    private const int HeaderLength = 6;
    private const int EntryLength = 16;

    private static readonly int[] Sizes = [256, 48, 32, 16];

    [Fact]
    public void The_programs_icon_is_the_logo()
    {
        using var game = new TestGame();
        var logo = game.Stage.Services.Sprites["logo"];
        var drawn = Sizes.Select(size => Draw(logo, size)).ToArray();
        var file = Path.Combine(Repository.Root, "assets/icon.ico");
        if (File.Exists(file) && Read(File.ReadAllBytes(file)).Zip(drawn).All(static pair => AreAlike(pair.First, pair.Second))) return;
        var wanted = Path.Combine(Repository.Root, "artifacts/icon.ico");
        Directory.CreateDirectory(Path.GetDirectoryName(wanted)!);
        File.WriteAllBytes(wanted, Write(drawn));
        Assert.Fail($"The logo has changed. Its icon is {wanted}: put it into assets.");
    }

    private static SKBitmap Draw(Sprite logo, int size)
    {
        var picture = new SKBitmap(new SKImageInfo(size, size, SKColorType.Bgra8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(picture);
        logo.Draw(canvas, SKRect.Create(size, size).AspectFit(new SKSize(logo.NaturalSize.X, logo.NaturalSize.Y)));
        return picture;
    }

    private static bool AreAlike(SKBitmap one, SKBitmap other) => one.Pixels.Zip(other.Pixels)
        .Average(static pair => Math.Abs(pair.First.Red - pair.Second.Red) + Math.Abs(pair.First.Alpha - pair.Second.Alpha)) < 4;

    private static IEnumerable<SKBitmap> Read(byte[] icon) => Sizes.Select((_, i) =>
    {
        var entry = icon.AsSpan(HeaderLength + i * EntryLength);
        var (length, start) = (BinaryPrimitives.ReadInt32LittleEndian(entry[8..]), BinaryPrimitives.ReadInt32LittleEndian(entry[12..]));
        return SKBitmap.Decode(icon.AsSpan(start, length));
    });

    private static byte[] Write(SKBitmap[] pictures)
    {
        var files = pictures.Select(static picture => picture.Encode(SKEncodedImageFormat.Png, 100).ToArray()).ToArray();
        using var icon = new MemoryStream();
        using var writer = new BinaryWriter(icon);
        foreach (var number in (short[])[0, 1, (short)files.Length]) writer.Write(number);
        var start = HeaderLength + files.Length * EntryLength;
        for (var i = 0; i < files.Length; start += files[i++].Length)
        {
            // A size of 256 is written as 0.
            writer.Write([(byte)Sizes[i], (byte)Sizes[i], 0, 0, 1, 0, 32, 0]);
            writer.Write(files[i].Length);
            writer.Write(start);
        }
        foreach (var file in files) writer.Write(file);
        return icon.ToArray();
    }
}
