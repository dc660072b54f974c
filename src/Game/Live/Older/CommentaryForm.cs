/*
 * Opens a popup that tells the match in sentences; of the two arguments only the match is used.
 */
using Quendrix.Game.Ui.Popups;
using Quendrix.Model.Live;

namespace Quendrix.Game.Live.Older;

internal sealed class CommentaryForm : OlderLiveForm
{
    public override string Name => "Live match: commentary";

    protected override BasePopup Make(MatchToWatch match, LiveMatchReply reply) => new CommentaryPopup(match.Match);
}
