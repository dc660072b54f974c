using Quendrix.Engine.Layout;
using Quendrix.Model.Club;

namespace Quendrix.Game.Club;

/// <summary>Shows a jersey; a blank one until it has one. Set <see cref="Element.Grey"/> to take its colours out.</summary>
public sealed class JerseyImage : IdentityImage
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

    protected override void ShowOwn() => Jersey = ClubJerseyHelper.GetCurrentJersey();

    private void Update() => Sprite = JerseyManager.GetJerseyImage(Jersey, Number, IsKeeper);
}
