/*
 * Checks the pictures JerseyManager keeps in the JerseyImg folder, a "main" and a "gray" PNG for
 * each jersey, named after its ID. Tests either sign a club in, so that the manager finds the
 * active jersey itself, or pass a jersey directly. They then change, damage or block the files and
 * see what comes back. AssertColour compares drawn pixels, so a picture read from a file can be
 * held against a freshly made one.
 */
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Harness;
using Quendrix.Model.Account;
using Quendrix.Model.Club;
using SkiaSharp;

namespace Quendrix.Game.Tests.Club;

/// <summary>The pictures of the club's own jersey, which are kept in files.</summary>
public sealed class JerseyManagerTests : IDisposable
{
    private readonly HeadlessWindow window = new();
    private readonly ClubJerseyData blue = Jersey("001001#2967b6#ffffff", "#2967b6");
    private readonly ClubJerseyData red = Jersey("001001#c8342f#ffffff", "#c8342f");

    private string Cache => Path.Combine(window.Folder, "JerseyImg");

    public void Dispose() => window.Dispose();

    [Fact]
    public void Both_pictures_are_kept_in_files_and_read_again()
    {
        SignIn(blue);
        JerseyManager.Instance.PrepareToSaveClubJersey();
        // Sorted because GetFiles promises no order.
        Assert.Equal(["001001#2967b6#ffffffgray.png", "001001#2967b6#ffffffmain.png"],
            Directory.GetFiles(Cache).Select(Path.GetFileName).Order());

        using (var file = SKBitmap.Decode(Path.Combine(Cache, blue.ID + "gray.png")))
        {
            Assert.Equal((512, 512), (file.Width, file.Height));
            Assert.All(file.Pixels, static pixel => Assert.True(pixel.Red == pixel.Green && pixel.Green == pixel.Blue));
        }

        // A red shirt in the blue one's file shows that the file is what is read.
        JerseyManager.Instance.GetMainJersey(red);
        // The red file exists by now because the red jersey was asked for just before.
        File.Copy(Path.Combine(Cache, red.ID + "main.png"), Path.Combine(Cache, blue.ID + "main.png"), overwrite: true);
        AssertColour(red, JerseyManager.Instance.GetMainJersey());

        JerseyManager.Instance.DeleteCacheJersey();
        // The red jersey's file has to be gone as well, not only those of the active one.
        Assert.Empty(Directory.GetFiles(Cache));
        AssertColour(blue, JerseyManager.Instance.GetMainJersey());
    }

    [Theory]
    [InlineData("cut off")]
    [InlineData("empty")]
    [InlineData("another size")]
    public void A_damaged_picture_is_made_anew(string damage)
    {
        JerseyManager.Instance.PrepareToSaveClubJersey(blue);
        var file = Path.Combine(Cache, blue.ID + "main.png");
        var whole = File.ReadAllBytes(file);
        // Half a PNG can't be decoded in full, while the 8 by 8 one is a valid image of the wrong
        // size. "empty" takes the last arm and leaves a file of zero bytes.
        File.WriteAllBytes(file, damage switch
        {
            "cut off" => whole[..(whole.Length / 2)],
            "another size" => new SKBitmap(8, 8).Encode(SKEncodedImageFormat.Png, 100).ToArray(),
            _ => [],
        });

        // Red is handled in between, so that blue isn't the jersey the manager dealt with last
        // when it is asked for again.
        JerseyManager.Instance.PrepareToSaveClubJersey(red);
        AssertColour(blue, JerseyManager.Instance.GetMainJersey(blue));
        // It isn't enough to return a good picture: the damaged file must be replaced too, byte
        // for byte as it was.
        Assert.Equal(whole, File.ReadAllBytes(file));
    }

    [Fact]
    public void Another_club_gets_its_own_jersey()
    {
        SignIn(blue);
        AssertColour(blue, JerseyManager.Instance.GetMainJersey());
        SignIn(red);
        AssertColour(red, JerseyManager.Instance.GetMainJersey());
        // No jersey has this ID, so the manager must fall back to the picture for null and not go
        // on showing the red one.
        UserManager.Instance.ClubData!.ActiveJersey = "lost";
        Assert.Equal(JerseyManager.GetJerseyImage(null), JerseyManager.Instance.GetMainJersey());
    }

    [Fact]
    public void No_id_leads_out_of_the_folder()
    {
        // Used as a path, this ID would climb two folders up. Both pictures must land in the cache
        // folder, under whatever names.
        JerseyManager.Instance.PrepareToSaveClubJersey(Jersey("../../elsewhere", "#2967b6"));
        Assert.Equal(2, Directory.GetFiles(Cache).Length);
    }

    [Fact]
    public void The_jersey_is_there_even_when_nothing_can_be_saved()
    {
        // A file with the folder's name keeps the folder from being created. Both errors are
        // logged, yet the caller still gets its jersey.
        File.WriteAllText(Cache, "in the way");
        ErrorLog.Expect("SaveHelper: fail to TryCheckOrCreateFolder.");
        ErrorLog.Expect("the jersey's picture can't be kept");
        AssertColour(blue, JerseyManager.Instance.GetMainJersey(blue));
    }

    private static ClubJerseyData Jersey(string id, string colour) =>
        new() { ID = id, JerseyParts = ["001", "001", colour, "#ffffff"], TeamPrimaryColor = colour };

    /// <summary>
    /// Replaces the whole club, so the given jersey is the only one that can be found by its ID.
    /// </summary>
    private static void SignIn(ClubJerseyData jersey) =>
        UserManager.Instance.ClubData = new ClubData { ActiveJersey = jersey.ID, Jerseys = { [jersey.ID] = jersey } };

    /// <summary>
    /// A pixel that is #2967b6 in one and #c8342f in the other differs by 345 / 7.65, about 45.
    /// Some 2% of such pixels are enough to reach the limit of 1.
    /// </summary>
    private static void AssertColour(ClubJerseyData expected, Engine.Drawing.Sprite actual) =>
        Assert.True(Looks.Difference(Looks.Of(JerseyManager.GetJerseyImage(expected)), Looks.Of(actual)) < 1);
}
