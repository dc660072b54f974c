using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;

namespace Quendrix.Game.Ui.Popups;

/// <summary>The busy sign around questions to the server. It stays until the last of them is answered.</summary>
public sealed class LoaderPopup : BasePopup
{
    private int questions = 1;

    private LoaderPopup()
    {
        isClickOverlayToclose = false;
        muteOpenCloseSound = true;
        Content.Add(new Spinner { Place = Place.Center(110, 110) });
    }

    /// <summary>Most answers are quicker, and a short flash of darkness would only disturb.</summary>
    protected override float SecondsUnseen => 0.3f;

    protected internal override bool WaitsForOthers => false;

    /// <summary>The player waits for what he has pressed, which may take several questions to the server.</summary>
    protected internal override bool HoldsWork => true;

    public static bool IsShowing => Current is not null;

    private static LoaderPopup? Current => UIManager.inst?.GetPopup<LoaderPopup>();

    public static void Show()
    {
        if (Current is { } shown) shown.questions++;
        else UIManager.inst?.Show(new LoaderPopup());
    }

    public static void Hide()
    {
        if (Current is { } shown && --shown.questions == 0) shown.Deactivate();
    }
}
