namespace Quendrix.Game.Ui.Style;

public enum SortType { None, Ascending, Descending }
