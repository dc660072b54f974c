using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Motion;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Finance;

/// <summary>A contract on a card: in front what it is worth, on its back what it says, and where to sign.</summary>
internal sealed class FinanceContentNode : Card
{
    private readonly Column frontCard = new(20, new Insets(30), Align.Center, Align.Center) { Grow = 1 };
    private readonly Column backCard = new(20, new Insets(30), Align.Center, Align.Center) { Grow = 1, Active = false };
    private readonly Image lockIcon = new() { SpriteName = "secret", Width = 80, Height = 80 };
    private readonly Badge signature = new(48) { Text = Localize("contract_signed"), Color = Ink.Green };
    private readonly Label obstacle = new() { Style = Lettering.Note, Wraps = true, TextAlign = Align.Center };
    private readonly TextButton signButton;
    private readonly TextButton unsignButton;

    /// <param name="worth">What it pays.</param>
    /// <param name="terms">How long it runs, for example.</param>
    /// <param name="sign">Told that the player wants it.</param>
    /// <param name="cancel">Null for one that can't be ended early.</param>
    public FinanceContentNode(string name, Amount worth, string terms, Action sign, Action? cancel = null)
    {
        (Title, Width, Grow) = (name, 0, 1);
        worth.Style = Lettering.Score;
        foreach (var part in new Element[] { lockIcon, signature, worth, obstacle }) frontCard.Add(part);
        frontCard.Add(new TextButton(Localize("contract_read"), Flip) { Weight = ButtonWeight.Outlined });
        backCard.Add(new Label { Text = terms, Style = Lettering.Body, Wraps = true, TextAlign = Align.Center });
        backCard.Add(signButton = new TextButton(Localize("contract_sign"), () => Do(sign)));
        backCard.Add(unsignButton = new TextButton(Localize("contract_cancel"), () => Do(cancel)) { Weight = ButtonWeight.Danger });
        backCard.Add(new TextButton(Localize("contract_back"), Flip) { Weight = ButtonWeight.Outlined });
        Body = [frontCard, backCard];
    }

    /// <param name="whyNot">What to tell on a card that is locked.</param>
    public void SetContent(FinanceMode mode, string? whyNot)
    {
        (obstacle.Active, obstacle.Text) = (mode == FinanceMode.Lock, whyNot ?? "");
        lockIcon.Active = mode is FinanceMode.Lock or FinanceMode.Signed;
        signature.Active = mode is FinanceMode.SignedNormal or FinanceMode.SignedWithUnsignButton;
        (signButton.Active, signButton.Interactable) = (!signature.Active, mode == FinanceMode.Unsigned);
        unsignButton.Active = mode == FinanceMode.SignedWithUnsignButton;
    }

    protected override void OnHidden()
    {
        (frontCard.Active, backCard.Active) = (true, false);
        base.OnHidden();
    }

    private void Do(Action? action)
    {
        Flip();
        action?.Invoke();
    }

    private void Flip() => CardFlip.Flip(this, frontCard, backCard);
}
