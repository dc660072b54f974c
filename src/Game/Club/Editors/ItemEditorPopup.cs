using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club.Items;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Club;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Club.Editors;

/// <summary>Puts an emblem or a jersey together from parts. Each change is seen at once, and says what it costs.</summary>
public abstract class ItemEditorPopup : BasePopup
{
    private const float BodyHeight = 620;

    private readonly Collection collection;
    private readonly Action? bought;
    private readonly Image preview = new() { Place = Place.Center(430, 430) };
    private readonly Label advice = new() { Style = Lettering.Medium with { Size = 23 }, Wraps = true, Grow = 1, Width = 0 };
    private readonly TextButton buyButton;
    private readonly TabPages pages;
    private readonly string[] first;
    private ClubItemData item = null!;

    private protected ItemEditorPopup(Collection collection, Action? bought)
    {
        (this.collection, this.bought) = (collection, bought);
        Offer = collection.Parts!;
        Design = first = collection.FirstParts;
        pages = MakePages();
        Frame = new PopupFrame(Localize($"{collection.Key}_design"), width: 1380)
        {
            Padding = default,
            Spacing = 0,
            Body =
            [
                new Row(vertical: Align.Stretch)
                {
                    Height = BodyHeight,
                    Children =
                    [
                        new Column(padding: new Insets(24)) { Width = 520, Children = [new Showcase { Grow = 1, Children = [preview] }] },
                        pages,
                    ],
                },
            ],
            Foot =
            [
                new TextButton(Localize("by_chance"), () => Show(collection.ComposeByChance())) { Icon = "dice", Weight = ButtonWeight.Outlined }, advice,
                buyButton = new TextButton(click: Buy) { Cost = new Amount(IconType.Token) },
            ],
        };
        pages.Tabs.Changed.Add(_ => ShowTab());
        Show(Design);
    }

    /// <summary>The parts as they are now.</summary>
    internal string[] Design { get; private set; }

    /// <summary>What there is for each place in the design.</summary>
    internal IReadOnlyList<CustomPart>[] Offer { get; }

    /// <summary>Whatever is chosen, it costs nothing: it is the club's first.</summary>
    internal bool IsFree => !collection.HasOwnDesign;

    protected TabPages Pages => pages;

    protected internal override bool HoldsWork => true;

    /// <summary>Nothing that was put together is thrown away by a press beside it.</summary>
    public override void Dismiss() => AskBefore(base.Dismiss);

    /// <summary>Asks whether a design that was put together may be lost. If there is none, it may.</summary>
    public override void AskBefore(Action leave)
    {
        if (Design.SequenceEqual(first)) leave();
        else ConfirmPopup.Ask(Localize("al_discard_title"), Localize("al_discard_info"), leave);
    }

    /// <summary>Opens an editor, once the server has told what there is to choose from.</summary>
    internal static void Open(Collection collection, Action? bought = null)
    {
        if (UserManager.Instance.EmblemAndJerseyPartsLoaded) UIManager.inst!.Show(collection.CreateEditor(bought));
        else UIManager.inst!.ShowNotification(Localize("parts_on_their_way"));
    }

    internal void Choose(int slot, string part) => Show(With(slot, part));

    /// <summary>The design with another part.</summary>
    internal Sprite Look(int slot, string part) => collection.GetImage(collection.Compose(With(slot, part)));

    protected abstract TabPages MakePages();

    /// <summary>Another design is shown.</summary>
    protected virtual void ShowDesign()
    {
    }

    private string[] With(int slot, string part) => [.. Design[..slot], part, .. Design[(slot + 1)..]];

    private void Show(string[] design)
    {
        Design = design;
        item = collection.Compose(design);
        preview.Sprite = collection.GetImage(item);
        var fault = collection.FindFault(item);
        advice.Text = fault ?? (IsFree ? Localize($"{collection.Key}_first_is_free") : "");
        advice.Style = advice.Style with { Color = fault is null ? Ink.Soft : ColorPalette.Font.notice_red };
        buyButton.Text = Localize(item.TokenPrice > 0 ? "buy" : "take_for_free");
        buyButton.Cost!.Active = item.TokenPrice > 0;
        buyButton.Cost.Number = item.TokenPrice;
        buyButton.Interactable = fault is null;
        ShowDesign();
        ShowTab();
    }

    private void ShowTab() => (pages.Current as IPartChoice)?.ShowDesign();

    private void Buy()
    {
        item.ConsturctId();
        collection.ShowOffer(item, () =>
        {
            if (IsOpen) Deactivate();
            bought?.Invoke();
        });
    }
}
