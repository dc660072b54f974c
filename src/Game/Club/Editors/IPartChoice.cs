namespace Quendrix.Game.Club.Editors;

/// <summary>A tab of an editor.</summary>
internal interface IPartChoice
{
    /// <summary>Another part was chosen, here or elsewhere.</summary>
    void ShowDesign();
}
