/*
 * Opens the popup for trying the field by hand; of the two arguments only the match is used.
 */
using Quendrix.Game.Ui.Popups;
using Quendrix.Model.Live;

namespace Quendrix.Game.Live.Older;

internal sealed class FieldTestForm : OlderLiveForm
{
    public override string Name => "Live match: try the field";

    protected override BasePopup Make(MatchToWatch match, LiveMatchReply reply) => new FieldTestPopup(match.Match);
}
