using Quendrix.Engine;
using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Model.Rewards;
using Quendrix.Model.Shops;

namespace Quendrix.Game.Shops;

/// <summary>Reads once after each login which event pack is on offer. Without the schedule there is none, and all else goes on.</summary>
public sealed class SpecialPackConfig : Singleton<SpecialPackConfig>
{
    private SpecialPackOffers? offers;

    /// <summary>It was read, or there is none.</summary>
    public bool Finished { get; private set; }

    public void InitSpecialPackConfig()
    {
        if (offers == DataManager.Instance.SpecialPackOffers) return;
        (offers, Finished) = (DataManager.Instance.SpecialPackOffers, false);
        Run(Load(offers));
    }

    private IEnumerator<Wait> Load(SpecialPackOffers offers)
    {
        var request = RequestCsvContainer.Published(PackCampaign.Sheet);
        request.RequestCsvText();
        yield return Wait.Until(() => request.IsFinished);
        if (offers != this.offers) yield break;
        if (PackCampaign.Find(request.CsvText, DataManager.Instance.ServerTime, out var problem) is { } campaign) offers.Begin(campaign);
        if (problem is not null) Log.Warning($"SpecialPackConfig: {problem}");
        Finished = true;
        UserManager.Instance.TellChange();
    }
}
