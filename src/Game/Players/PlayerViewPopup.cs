using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Net;
using Quendrix.Game.Players.Profile;
using Quendrix.Game.Players.Widgets;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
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
    private readonly Flag flag = new(width: 56) { HasRim = true };
    private readonly RoleBadge role = new(64) { Width = 82 };
    private readonly UINodeSpec speciality = new(48) { Place = Place.Center(48, 48) };
    private readonly Panel specialityBadge;
    private readonly QualityMark quality = new();
    private readonly IconButton editButton;

    /// <param name="changed">Runs when the player was signed or turned out to be gone.</param>
    private PlayerViewPopup(ShownPlayer player, Action? changed = null)
    {
        this.player = player;
        editButton = new IconButton("edit", Edit);
        specialityBadge = new Panel { Width = 64, Height = 64, Fill = Surface.Head, Radius = 14, Children = [speciality] };
        Frame = new PopupFrame("", CardWidth, CardHeight)
        {
            Padding = default,
            Picture = flag,
            Head = player.Own is null ? [role, specialityBadge, quality] : [role, specialityBadge, quality, editButton],
            Body = [MakePages()],
            Foot = player.IsLent ? [] : [player.Offer is null ? new PlayerDeals(player) : new PlayerViewOverviewContractContent(player, Sign)],
        };

        void Sign() => Signing.Ask(player.Offer!, () =>
        {
            if (IsOpen) Dismiss();
            changed?.Invoke();
        });
    }

    private static NetworkController Server => NetworkController.Instance;

    /// <summary>For players of the manager's own squad.</summary>
    public static void Open(PlayerData player) => Open(player.ID, UserManager.Instance.ClubData!.ID);

    /// <summary>For players of any club.</summary>
    public static void Open(Guid player, Guid club) => Open(Server.GetPlayerViewData(player, club), IsLentToAlliance(player));

    /// <summary>For players whom an alliance has borrowed, of whom only a club is known for which they play.</summary>
    public static void OpenBorrowed(Guid player, Guid club) => Open(Server.GetAllianceLeaguePlayerViewData(player, club), isLent: true);

    /// <summary>For players on the market.</summary>
    /// <param name="changed">Runs when he has signed or isn't on offer any more.</param>
    public static void Open(TransferOffer offer, Action changed) =>
        Server.GetTransferPlayerViewData(offer.Player.ID, offer.IsPremium).WithLoader()
            .Otherwise(error =>
            {
                ServerError.Tell(error);
                changed();
            })
            .Then(reply => Show(new PlayerViewPopup(new ShownPlayer(reply.PlayerView, offer.Buyer?.Jersey) { Offer = offer }, changed)));

    public void ShowModel()
    {
        var view = player.View;
        flag.Code = view.Nationality;
        role.Role = Enum.TryParse<ROLES>(view.Roles.FirstOrDefault(), out var known) ? known : ROLES.NONE;
        speciality.SetSpec(UIHelper.GetSPECFromSoecialtyGuid(view.Speciality), isTraining: false);
        specialityBadge.Active = speciality.Active;
        quality.Show(view);
        // He can leave while his card is open.
        editButton.Active = player.Own is not null;
        Frame.Title = $"{view.FirstName} {view.LastName}";
        var country = NationNames.Find(view.Nationality);
        Frame.Subtitle = Localize("club_and_age", $"{ClubOf(view)} · {country}", view.Age);
    }

    private static void Open(ServerCall<PlayerViewReply> call, bool isLent) =>
        call.WithLoader().Then(reply => Show(new PlayerViewPopup(new ShownPlayer(reply.PlayerView, reply.Jersey) { IsLent = isLent })));

    /// <summary>He is seen as one of the alliance's squad.</summary>
    private static bool IsLentToAlliance(Guid player) =>
        UserManager.Instance is { IsAllianceSquadActive: true } model && model.AllianceOriginalPlayerClub.ContainsKey(player);

    private static void Show(PlayerViewPopup card) => UIManager.inst?.Show(card);

    private string ClubOf(PlayerViewData view) =>
        view.ClubName.Length > 0 ? view.ClubName : player.Offer?.Buyer?.ClubName ?? Localize("no_club");

    private Element MakePages() => player switch
    {
        { IsLent: true } => new PlayerViewSkillContent(player) { Grow = 1 },
        { Own: null } => OtherPages(),
        _ => OwnPages(),
    };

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

    /// <summary>A manager who looks through his squad is reminded.</summary>
    private static bool IsContractUrgent(PlayerData player) =>
        IPageMenu.Current?.CurrentPage == Page.Squad && (UIRefStatus.IsWarning(player) || player.ContractDuration <= 1);

    private void Edit()
    {
        if (player.Own is { } own) UIManager.inst!.Show(new EditPlayerPopup(own));
    }
}
