namespace Quendrix.Game.Squad.LineUp;

/// <summary>
/// What the squad page shows beside the field. Whoever opens the page can ask for one: <c>OpenPage(Page.Squad, subject:
/// LineUpTab.Batters)</c>.
/// </summary>
public enum LineUpTab { Players, Batters, Overs, Bench }
