namespace Quendrix.Game.Shops;

/// <summary>The gifts that a manager has claimed on this device, as they are kept in a file, under these names.</summary>
public sealed class CompensationSaveData
{
    public Guid userID;
    public List<string> claimedCompensations = [];

    /// <summary>For each of them: he was told of it, or needn't be.</summary>
    public List<bool> haveShownPopupOrNot = [];

    public bool IsSound =>
        claimedCompensations is not null && haveShownPopupOrNot is not null && claimedCompensations.Count == haveShownPopupOrNot.Count;

    public IEnumerable<string> Untold => claimedCompensations.Where((_, i) => !haveShownPopupOrNot[i]);

    public bool ContainsCompensation(string name) => claimedCompensations.Contains(name);

    public void AddClaimedCompensation(string name, bool hasAlreadyShownPopup)
    {
        claimedCompensations.Add(name);
        haveShownPopupOrNot.Add(hasAlreadyShownPopup);
    }

    public void MakeAsAlreadyShownPopup(string name) => haveShownPopupOrNot[claimedCompensations.IndexOf(name)] = true;
}
