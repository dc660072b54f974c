using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Account;

namespace Quendrix.Game.Fixtures.Older;

[Page(Page.ChampionLeague)]
public sealed class ChampionLeague() : ComingCompetition(CompetitiveType.ChampionLeague);
