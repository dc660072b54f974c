/*
 * Shows at most one status icon for a player. SetStat lets UIRefStatus choose the status, and
 * keeps it so that Explain can later give the matching hint.
 */
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Hints;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players.Widgets;

/// <summary>An icon for a player whose contract ends, or who is injured or exhausted; nothing for anybody else.</summary>
public sealed class UIStat : Image, IExplained
{
    private STATUS status;

    public UIStat(float size = 38) => Size = new(size);

    public Element? Explain() => status switch
    {
        STATUS.WARNING => HintBubble.Text(Localize("contract_expired")),
        STATUS.PRE_WARNING => HintBubble.Text(Localize("contract_warning")),
        STATUS.INJURY => HintBubble.Text(Localize("injured")),
        STATUS.EXHAUST => HintBubble.Text(Localize("exhausted")),
        _ => null,
    };

    public void SetStat(bool injured, float percentCondition, bool contractExpireThisSeason)
    {
        // Only one status wins: an injury hides an ending contract, and that hides a condition
        // below 30.
        status = UIRefStatus.GetStatus(injured, percentCondition, contractExpireThisSeason);
        Active = status != STATUS.NONE;
        // NONE has no icon, so the hidden image keeps its former sprite.
        if (Active) SpriteName = UIRefStatus.GetSprite(status);
    }
}
