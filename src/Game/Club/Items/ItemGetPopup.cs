/*
 * Shows a new emblem or jersey on an ItemStage with rays and confetti, a button to share it and
 * one to close. Activate starts sound and confetti when the popup opens. Deactivate passes the
 * last word to the page's menu, so it can be read once the popup is gone.
 */
using Quendrix.Engine.Motion;
using Quendrix.Game.Account;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Club;

namespace Quendrix.Game.Club.Items;

/// <summary>Celebrates an emblem or a jersey that the club has just got.</summary>
public abstract class ItemGetPopup : BasePopup
{
    private readonly Confetti confetti = new();
    private readonly string lastWord;

    /// <param name="lastWord">Stays a moment when the popup has closed.</param>
    private protected ItemGetPopup(ClubItemData item, string shareId, string lastWord)
    {
        this.lastWord = lastWord;
        var stage = new ItemStage(item);
        // ItemStage has already added its picture, so the rays move to the front of the list to be
        // drawn behind it.
        stage.Add(new Rays { IsOn = true }).Index = 0;
        Frame = new PopupFrame(Collection.Of(item).NameOf(item), width: 720)
        {
            Body = [stage],
            Foot = [new ShareButton(shareId), new Gap(), new TextButton(Localize("great"), Dismiss)],
        };
        Content.Add(confetti);
    }

    public override void Activate()
    {
        base.Activate();
        SoundManager.Instance.Play("congrat");
        confetti.PlayOnce();
    }

    public override void Deactivate()
    {
        base.Deactivate();
        IPageMenu.Current?.ShowBackDropPopup(lastWord);
    }
}
