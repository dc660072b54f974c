/*
 * Feeds the emblem and jersey managers part lists that are unknown, malformed, empty or too short,
 * and checks that something is still drawn. A second test puts a hundred elements for one club on
 * the stage of a headless window and counts the pictures kept for them.
 */
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Club;
using Quendrix.Harness;
using Quendrix.Model.Club;

namespace Quendrix.Game.Tests.Club;

/// <summary>What clubs show comes from outside, and pages show a lot of it.</summary>
public sealed class IdentityImageTests : IDisposable
{
    private readonly HeadlessWindow window = new();

    public void Dispose() => window.Dispose();

    [Theory]
    [InlineData("a part that nobody knows", "001", "999", "999", "999", "#2967b6", "#ffffff")]
    [InlineData("colours that are none", "002", "003", "006", "001", "blue-ish", "")]
    [InlineData("nothing chosen yet", "", "", "", "", "", "")]
    [InlineData("too few parts", "001")]
    [InlineData("an unknown ready-made one")]
    public void Odd_emblems_and_jerseys_are_drawn_as_far_as_they_make_sense(string what, params string[] parts)
    {
        // Matches only a list whose first entry is empty, which is the "nothing chosen yet" row.
        // The last row passes no parts at all, so no error is expected there.
        if (parts is ["", ..]) ErrorLog.Expect("Unable to find emblemData.Shape: ");
        var emblem = new ClubEmblemData { ID = "X9", EmblemParts = parts };
        var jersey = new ClubJerseyData { ID = "X9", JerseyParts = [.. parts.Take(4)], TeamPrimaryColor = "none" };
        Sprite[] sprites =
        [
            EmblemManager.GetEmblemImage(emblem),
            JerseyManager.GetJerseyImage(jersey, 7),
            JerseyManager.GetJerseyImage(jersey, 1, isKeeper: true),
        ];
        // Looks.Of paints on white at 40 by 40, so a sprite that draws nothing yields a single
        // colour and fails.
        Assert.All(sprites, sprite => Assert.True(Looks.Of(sprite).Distinct().Count() > 10, what));
    }

    [Fact]
    public void Fifty_rows_with_one_club_share_a_picture()
    {
        var rows = new Column();
        for (var i = 0; i < 50; i++)
        {
            // A new Random(1) in each round makes the tailor choose the same clothes every time.
            // The 100 elements therefore need two pictures, one emblem and one jersey.
            var (emblem, jersey) = new Tailor(new Random(1)).Dress("Galle Herons");
            rows.Add(new EmblemImage { Emblem = emblem, Width = 40, Height = 40 });
            rows.Add(new JerseyImage { Jersey = jersey, Number = 7, Width = 40, Height = 40 });
        }
        window.Stage.Kept.Add(rows);
        window.Snapshot().Dispose();
        Assert.Equal(2, window.Stage.Picture.Kept.Count);
    }
}
