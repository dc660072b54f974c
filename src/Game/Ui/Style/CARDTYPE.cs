namespace Quendrix.Game.Ui.Style;

/// <summary>What the best players of a match are honoured for, each on a card of its own.</summary>
public enum CARDTYPE { MostRuns, MostWicket, MostSixes, MostFours, BestStrikeRates, BestEconomies }
