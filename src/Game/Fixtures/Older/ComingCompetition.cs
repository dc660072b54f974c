using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;

namespace Quendrix.Game.Fixtures.Older;

/// <summary>A competition that hasn't begun anywhere yet.</summary>
public abstract class ComingCompetition : BaseContentCanvas
{
    protected ComingCompetition(CompetitiveType competition) => Add(new Card
    {
        Title = Localize(competition.ToString()), Accent = ColorUtil.GetCompetitiveColor(competition), Place = Place.Inside(Room),
        Body = [new EmptyNote(Localize("competition_to_come"))],
    });
}
