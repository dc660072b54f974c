namespace Quendrix.Game.Ui.Pages;

/// <summary>A page or popup whose work a newer one does now. Players never get there; the developer tools find it, and open it.</summary>
public interface IOlderForm
{
    string Name { get; }

    /// <summary>Shows it with what the manager has.</summary>
    void Open();
}
