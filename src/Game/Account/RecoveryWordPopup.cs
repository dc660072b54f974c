using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Account;

/// <summary>Shows the owner what brings his club to another device. He writes it down; it can't be copied or sent.</summary>
public sealed class RecoveryWordPopup : BasePopup
{
    public RecoveryWordPopup() : this("recovery_word_use")
    {
    }

    /// <param name="introduction">The key of the text above them.</param>
    public RecoveryWordPopup(string introduction) => Frame = new PopupFrame(Localize("recovery_word"))
    {
        Body =
        [
            new Label { Text = Localize(introduction), Style = Lettering.Body, Wraps = true },
            new Panel
            {
                Fill = Surface.Selected, Radius = 20, Flow = new ColumnFlow { Spacing = 8, Padding = new Insets(28, 24), Horizontal = Align.Center },
                Children =
                [
                    new Fact(Localize("recovery_club")) { Value = UserManager.Instance.ClubData!.Name },
                    new Fact(Localize("recovery_manager")) { Value = UserManager.Instance.ClubData.ManagerName },
                    new Label { Text = AuthenticationManager.Instance.RecoveryWord, Style = Lettering.Score with { Color = Ink.Green }, SmallestSize = 30 },
                ],
            },
            new Row(18)
            {
                Children =
                [
                    new Image { Width = 44, Height = 44, SpriteName = "secret" },
                    new Label { Text = Localize("recovery_word_secret"), Style = Lettering.Body, Wraps = true, Grow = 1 },
                ],
            },
        ],
        Foot = [new Gap(), new TextButton(Localize("ok"), Deactivate)],
    };

    protected internal override bool HoldsWork => true;
}
