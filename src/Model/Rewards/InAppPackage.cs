namespace Quendrix.Model.Rewards;

/// <summary>Items that tokens buy.</summary>
public struct InAppPackage
{
    public InAppItemType ItemType;
    public string PackageName;
    public int Amount;

    /// <summary>In tokens.</summary>
    public int Cost;
}
