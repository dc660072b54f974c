namespace Quendrix.Game.Ui.Panels;

partial class SlidePanelBehavior
{
    public enum Side { Left, Right, Top, Bottom }
}
