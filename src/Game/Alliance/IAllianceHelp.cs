using Quendrix.Game.Alliance.Helping;

namespace Quendrix.Game.Alliance;

/// <summary>
/// Something that the manager can do for the others today. Found by itself; the first three stand on the alliance's page.
/// </summary>
public interface IAllianceHelp
{
    /// <summary>Giving packs 0, donating 1, clubs that want to join 2, asking for packs 3, inviting others 4.</summary>
    int Order { get; }

    /// <summary>Null while there is nothing to do. Asked again after each reply.</summary>
    HelpCard? Find(AllianceManager manager);
}
