using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Platform;
using Quendrix.Harness;
using SkiaSharp;

namespace Quendrix.Engine.Tests.Drawing;

public sealed class SpriteStoreTests : IDisposable
{
    private readonly HeadlessWindow window = new();

    public void Dispose() => window.Dispose();

    [Theory]
    [InlineData("missing", null)]
    [InlineData("cut", "<svg xmlns=\"http://www.w3.org/2000/svg\" viewBox=\"0 0 9 9\"><path d=")]
    [InlineData("empty", "")]
    [InlineData("alien", "{ \"svg\": false }")]
    public void A_sprite_that_cannot_be_read_is_a_plain_stand_in_and_one_line_in_the_log(string name, string? file)
    {
        Directory.CreateDirectory(Path.Combine(window.Folder, "sprites"));
        if (file is not null) File.WriteAllText(Path.Combine(window.Folder, "sprites", $"{name}.svg"), file);
        var store = new SpriteStore(new AssetFolder(window.Folder));
        Assert.Equal(file is not null, store.Has(name));
        Assert.Same(store[name], store[name]);
        Assert.Contains(name, Assert.Single(ErrorLog.Lines()));

        window.Stage.Kept.Add(new Image { Sprite = store[name], Place = Place.TopLeft(0, 0, 64, 64) });
        using var picture = window.Snapshot();
        Assert.NotEqual(SKColors.Black, picture.GetPixel(32, 32));
    }
}
