using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Account;

namespace Quendrix.Game.Fixtures.Older;

[Page(Page.Associations)]
public sealed class Associations() : ComingCompetition(CompetitiveType.Associate);
