using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Chat.Talks;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Hints;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Rewards;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Chat.Box;

/// <summary>Asks the other members for packs of one kind.</summary>
internal sealed class AskButton : Button, IExplained, IShowsModel
{
    private readonly InAppItemType pack;

    public AskButton(InAppItemType pack)
    {
        this.pack = pack;
        Name = $"ask_{pack}";
        (Width, Height, Radius) = (52, 52, 26);
        Add(new Image { Place = Place.Center(32, 32), SpriteName = IconOf(pack).SpriteName() });
        Clicked.Add(() => PackRequests.Instance.Ask(pack).WithLoader());
    }

    public Element Explain() =>
        HintBubble.Text(PackRequests.Instance.HasAsked ? Localize("error_alliance_asked") : Localize($"chat_ask_{pack}", PackRequests.Total));

    public void ShowModel() => Interactable = !PackRequests.Instance.HasAsked;
}
