using Quendrix.Engine.Nodes;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Videos;

/// <summary>Offers a video for a reward. While there is none, it says when the next one comes.</summary>
public sealed class VideoButton : TextButton, IShowsModel, IEachFrame
{
    private string reward = "";
    private string placement = "";
    private bool isWaiting;

    /// <param name="watch">Shows the video.</param>
    public VideoButton(string reward, string placement, Action watch) : base("", watch)
    {
        (Icon, Weight) = ("video", ButtonWeight.Outlined);
        Offer(reward, placement);
    }

    /// <summary>Can't be pressed, even while there are videos.</summary>
    public bool IsOff
    {
        get;
        set
        {
            field = value;
            ShowModel();
        }
    }

    /// <param name="reward">What the button says.</param>
    /// <param name="placement">Where its videos come from.</param>
    public void Offer(string reward, string placement)
    {
        (this.reward, this.placement) = (reward, placement);
        ShowModel();
    }

    public void ShowModel()
    {
        var wait = VideoAdsManager.TimeToNext;
        isWaiting = wait > TimeSpan.Zero;
        Text = isWaiting ? Localize("next_video", TimeFormat.ToShowRoughTime(wait)) : reward;
        Interactable = !IsOff && VideoAdsManager.Instance.IsPlacementAvailable(placement);
    }

    public void EachFrame(float seconds)
    {
        if (isWaiting) ShowModel();
    }
}
