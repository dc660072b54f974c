using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Net;
using Quendrix.Game.Players.Profile;
using Quendrix.Game.Players.Widgets;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Club;
using Quendrix.Model.Nations;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players;

/// <summary>
/// The card of a player: who he is, what he can, and what the manager can do with him. Wherever a player is shown, a press opens it:
/// <c>PlayerViewPopup.Open(player)</c>, or by his id and that of his club.
/// </summary>
public sealed class PlayerViewPopup : BasePopup, IShowsModel
{
    private const float CardWidth = 1320;
    private const float CardHeight = 800;

    private readonly ShownPlayer player;
    private readonly Flag flag = new(width: 56);
    private readonly RoleBadge role = new(64) { Width = 82 };
    private readonly QualityMark quality = new();

    /// <param name="changed">Runs when the player was signed or turned out to be gone.</param>
    private PlayerViewPopup(PlayerViewData view, ClubJerseyData? jersey, TransferOffer? offer = null, Action? changed = null)
    {
        player = new ShownPlayer(view, jersey, offer);
        var isOwn = player.Own is not null;
        Frame = new PopupFrame("", CardWidth, CardHeight)
        {
            Padding = default,
            Picture = flag,
            Head = isOwn ? [role, quality, new IconButton("edit", Edit)] : [role, quality],
            Body = [isOwn ? OwnPages() : OtherPages()],
            Foot = [offer is null ? new PlayerDeals(player) : new PlayerViewOverviewContractContent(player, Sign)],
        };

        void Sign() => Signing.Ask(offer!, () =>
        {
            if (IsOpen) Dismiss();
            changed?.Invoke();
        });
    }

    private static NetworkController Server => NetworkController.Instance;

    /// <summary>For players of the manager's own squad.</summary>
    public static void Open(PlayerData player) => Open(player.ID, UserManager.Instance.ClubData!.ID);

    /// <summary>For players of any club.</summary>
    public static void Open(Guid player, Guid club) => Open(Server.GetPlayerViewData(player, club));

    /// <summary>For players whom an alliance has borrowed, of whom only a club is known for which they play.</summary>
    public static void OpenBorrowed(Guid player, Guid club) => Open(Server.GetAllianceLeaguePlayerViewData(player, club));

    /// <summary>For players on the market.</summary>
    /// <param name="changed">Runs when he has signed or isn't on offer any more.</param>
    public static void Open(TransferOffer offer, Action changed) =>
        Server.GetTransferPlayerViewData(offer.Player.ID, offer.IsPremium).WithLoader()
            .Otherwise(error =>
            {
                ServerError.Tell(error);
                changed();
            })
            .Then(reply => Show(new PlayerViewPopup(reply.PlayerView, offer.Buyer?.Jersey, offer, changed)));

    public void ShowModel()
    {
        var view = player.View;
        flag.Code = view.Nationality;
        role.Role = Enum.TryParse<ROLES>(view.Roles.FirstOrDefault(), out var known) ? known : ROLES.NONE;
        quality.Show(view);
        Frame.Title = $"{view.FirstName} {view.LastName}";
        var country = NationNames.Find(view.Nationality);
        Frame.Subtitle = Localize("club_and_age", $"{ClubOf(view)} · {country}", view.Age);
    }

    private static void Open(ServerCall<PlayerViewReply> call) =>
        call.WithLoader().Then(static reply => Show(new PlayerViewPopup(reply.PlayerView, reply.Jersey)));

    private static void Show(PlayerViewPopup card) => UIManager.inst?.Show(card);

    private string ClubOf(PlayerViewData view) =>
        view.ClubName.Length > 0 ? view.ClubName : player.Offer?.Buyer?.ClubName ?? Localize("no_club");

    private TabPages OwnPages()
    {
        var pages = new TabPages(
            (Localize("overview"), () => new PlayerViewOverviewDefault(player)), (Localize("skills"), () => new PlayerViewSkillContent(player)),
            (Localize("stats"), () => new PlayerViewStatContent(player)), (Localize("lessons"), () => new PlayerViewDescription(player)),
            (Localize("contract"), () => new PlayerViewContractContent(player))) { Name = "OwnPlayer" };
        if (IsContractUrgent(player.Own!)) pages.Tabs.Chosen = pages.Tabs.Choices.Count - 1;
        return pages;
    }

    private TabPages OtherPages() => new(
        (Localize("overview"), () => new PlayerViewOverviewDefault(player)), (Localize("skills"), () => new PlayerViewSkillContent(player)),
        (Localize("stats"), () => new PlayerViewStatContent(player)));

    /// <summary>Who looks through his squad is reminded.</summary>
    private static bool IsContractUrgent(PlayerData player) =>
        IPageMenu.Current?.CurrentPage == Page.Squad && (UIRefStatus.IsWarning(player) || player.ContractDuration <= 1);

    private void Edit() => UIManager.inst!.Show(new EditPlayerPopup(player.Own!));
}
