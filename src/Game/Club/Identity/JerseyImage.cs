using Quendrix.Engine;
using Quendrix.Engine.Drawing;
using Quendrix.Model.Identity;

namespace Quendrix.Game.Club.Identity;

/// <summary>Shows a jersey; a grey one until it has one. <see cref="Quendrix.Engine.Layout.Element.Grey"/> takes the colours out.</summary>
public sealed class JerseyImage : Image
{
    public JerseyImage() => Update();

    public ClubJerseyData? Jersey
    {
        get;
        set
        {
            field = value;
            Update();
        }
    }

    /// <summary>On the chest; nothing without one.</summary>
    public int? Number
    {
        get;
        set
        {
            field = value;
            Update();
        }
    }

    /// <summary>The wicket keeper's shirt of the same club.</summary>
    public bool IsKeeper
    {
        get;
        set
        {
            field = value;
            Update();
        }
    }

    private void Update() => Sprite = JerseyManager.GetJerseyImage(Jersey, Number, IsKeeper);
}
