namespace Quendrix.Game.Ui;

partial class UIManager
{
    /// <summary>The kinds of reward icon.</summary>
    public enum IconType
    {
        Money,
        Morale,
        Rest,
        Health,
        Token,
        Xp,
        Favour,
        Fund,
        ConstructionPlan,
    }
}
