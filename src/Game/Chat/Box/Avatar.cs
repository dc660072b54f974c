using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Club;
using Quendrix.Game.Services;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Game.Chat.Box;

/// <summary>Stands for a manager: his picture on Facebook or his initials, on the colour of his club. A press compares the clubs.</summary>
internal sealed class Avatar : Button
{
    private static readonly SKColor[] Colors = [0xFF2B6CA8, 0xFF3F7F2A, 0xFFA32E2E, 0xFF5F3D99, 0xFFB5651D, 0xFF1F7A7A, 0xFF8A2F6B, 0xFF4A5A6A];

    /// <param name="facebookId">Null for a manager who isn't connected.</param>
    public Avatar(Guid club, string manager, string? facebookId, float size)
    {
        Name = "avatar";
        Size = new(size);
        Radius = size / 2;
        Fill = Colors[club.ToByteArray()[0] % Colors.Length];
        var initials = Add(new Label
        {
            Text = string.Concat(manager.Split(' ', StringSplitOptions.RemoveEmptyEntries).Take(2).Select(static name => name.EnumerateRunes().First())),
            Place = Place.Fill, Style = Lettering.Small with { Color = Ink.White, Weight = FontWeight.Bold },
            TextAlign = Align.Center, VerticalAlign = Align.Center,
        });
        if (facebookId is not null)
            GameServices.Instance.SocialLogin.FindPicture(facebookId, picture =>
            {
                initials.Active = picture is null;
                Add(new Image { Place = Place.Center(0.8f * size, 0.8f * size), Sprite = picture, CatchesPointer = false });
            });
        Clicked.Add(() => IClubComparison.Compare(club));
    }
}
