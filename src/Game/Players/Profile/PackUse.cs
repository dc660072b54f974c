using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Model.Players;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Players.Profile;

/// <summary>Gives one player packs, one kind after the other. What is refused ends it.</summary>
/// <param name="before">How he was.</param>
/// <param name="used">Told each kind that he has got.</param>
internal sealed class PackUse(ShownPlayer player, PlayerViewData before, IEnumerable<(IconType Type, int Count)> packs, Action<IconType> used)
{
    private readonly Queue<(IconType Type, int Count)> left = new(packs);

    private static NetworkController Server => NetworkController.Instance;

    public void Begin()
    {
        if (!left.TryDequeue(out var next)) return;
        var call = next.Type switch
        {
            IconType.Health => Server.UseHealthPacks([before.ID], [next.Count]),
            IconType.Morale => Server.UseMoralePacks([before.ID], [next.Count]),
            _ => Server.UseRestPacks([before.ID], [next.Count]),
        };
        call.WithLoader().Then(_ =>
        {
            Report(next.Type, next.Count);
            used(next.Type);
            Begin();
        });
    }

    private void Report(IconType type, int packs)
    {
        var analytics = AnalyticManager.Instance;
        switch (type)
        {
            case IconType.Health:
                analytics.Report(AnalyticEventID.Heal_Players, ("hpackSpend", packs), ("injuryDuration", before.injuryDay));
                break;
            case IconType.Morale:
                analytics.Report(AnalyticEventID.Morale_Boost_Specific_Player, ("mboostSpend", packs), ("beforeMorale", before.Morale));
                break;
            default:
                analytics.Report(AnalyticEventID.Rest_Each_Player, ("rpackSpend", packs), ("beforeCND", before.Condition), ("afterCND", player.View.Condition));
                break;
        }
    }
}
