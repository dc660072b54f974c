using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Services;

namespace Quendrix.Game.Ui.Style;

/// <summary>The picture that a manager has on Facebook. For one who isn't connected, or shows none, there is nothing.</summary>
public sealed class ProfilePicture : Panel
{
    private readonly Image picture;

    public ProfilePicture(float size = 34)
    {
        (Size, Radius, Fill, CatchesPointer, Active) = (new(size), size / 2, Surface.Resting, false, false);
        picture = Add(new Image { Place = Place.Center(0.84f * size, 0.84f * size), CatchesPointer = false });
    }

    public string? FacebookId
    {
        get;
        set
        {
            if (field == value) return;
            (field, Active) = (value, false);
            if (!string.IsNullOrEmpty(value)) GameServices.Instance.SocialLogin.FindPicture(value, found => Show(value, found));
        }
    }

    /// <summary>A row of a list may show somebody else by then.</summary>
    private void Show(string person, Sprite? found)
    {
        if (person != FacebookId || found is null) return;
        (picture.Sprite, Active) = (found, true);
    }
}
