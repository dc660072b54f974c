using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Players.Widgets;
using Quendrix.Game.Services;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;
using Quendrix.Model.Training;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Players.Profile;

/// <summary>
/// The role and the speciality of one of the manager's own players. He can learn a new one, one thing at a time, in the club's
/// trainings.
/// </summary>
internal sealed class PlayerViewDescription : Row, IShowsModel
{
    private readonly ShownPlayer player;

    /// <summary>What the page says of him now. It is made anew only when that changes, so that a choice isn't lost to other news.</summary>
    private object? shown;

    public PlayerViewDescription(ShownPlayer player) : base(28, new Insets(36, 24), vertical: Align.Stretch) => this.player = player;

    private static NetworkController Server => NetworkController.Instance;

    private static TrainingConfig Settings => DataManager.Instance.TrainingSettings;

    public void ShowModel()
    {
        var facts = player.Own is { } known ? FactsOf(known) : (object?)null;
        if (facts is not null && facts.Equals(shown)) return;
        shown = facts;
        this.DestroyChildren();
        if (player.Own is not { } own) return;
        Add(MakeRole(own));
        Add(MakeSpeciality(own));
    }

    private static (Guid, string, string, int, bool, Guid, Guid, int, bool) FactsOf(PlayerData player) =>
        (player.ID, player.Role, player.CurrentRoleTraining, player.RoleTrainingProgress, player.IsTrainingRole,
            player.SpecialityID, player.CurrentSpecialityTraining, player.SpecialityTrainingProgress, player.IsTrainingSpeciality);

    private static Lesson MakeRole(PlayerData player)
    {
        var role = player.GetRole();
        var lesson = new Lesson("role", new RoleBadge(64) { Role = role }, Localize($"role_{role}"));
        if (player.CurrentRoleTraining.Length > 0)
        {
            var goal = Localize($"role_{ROLES.AR}");
            lesson.ShowProgress(goal, player.RoleTrainingProgress, Settings.MaximumRole, player.IsTrainingRole, canGoOn: !player.IsTrainingSpeciality,
                () => Ask("pause_role", goal, player.IsTrainingRole, Train));
        }
        else if (role == ROLES.AR) lesson.Say(Localize("role_best"));
        else
        {
            lesson.Offer(Localize("select_new_role"), null, CanStart(player),
                () => Report(Train(), AnalyticEventID.Train_a_Role, "roleSelected", nameof(ROLES.AR)));
        }
        return lesson;

        ServerCall<ServerReply> Train() => Server.TrainRole(player.ID, nameof(ROLES.AR), player.IsTrainingRole);
    }

    private static Lesson MakeSpeciality(PlayerData player)
    {
        var known = DataManager.Instance.SpecialityData;
        var icon = new UINodeSpec(64);
        icon.SetSpec(player.GetSpecialty(known), isTraining: false);
        var lesson = new Lesson("specialty", icon, SpecialityText.Of(player.GetSpecialty(known)));
        if (player.CurrentSpecialityTraining != Guid.Empty)
        {
            var goal = SpecialityText.Of(player.GetCurrentSpecialityTraining(known));
            lesson.ShowProgress(goal, player.SpecialityTrainingProgress, Settings.MaximumSpeciality, player.IsTrainingSpeciality,
                canGoOn: !player.IsTrainingRole,
                () => Ask("pause_specialty", goal, player.IsTrainingSpeciality, () => Train(player.CurrentSpecialityTraining)));
        }
        else if (player.HasSpeciality) lesson.Say(Localize("specialty_has"));
        else
        {
            var choice = new NMPlayerViewSpecialitySelect(player.GetRole());
            lesson.Offer(Localize("select_new_spec"), choice, CanStart(player), () =>
            {
                if (choice.GetSelectedSpeciality is not { } spec) return;
                Report(Train(UIHelper.GetSpeciltyGuidFromSPEC(spec)), AnalyticEventID.Train_a_Special_Ability, "saSelected",
                    UIHelper.GetSpeciltyFromSPEC(spec));
            });
            if (lesson.StartButton is { } start) choice.Follow(start);
        }
        return lesson;

        ServerCall<ServerReply> Train(Guid speciality) => Server.TrainSpeciality(player.ID, speciality, player.IsTrainingSpeciality);
    }

    private static bool CanStart(PlayerData player) => player is { IsTrainingRole: false, IsTrainingSpeciality: false };

    private static void Ask(string pause, string goal, bool runs, Func<ServerCall<ServerReply>> turn) =>
        ConfirmPopup.Ask(Localize("lessons"), Localize(runs ? pause : "resume_training", goal), () => turn().WithLoader());

    private static void Report(ServerCall<ServerReply> call, AnalyticEventID id, string key, string? value) =>
        call.WithLoader().Then(_ => AnalyticManager.Instance.Report(id, (key, value)));
}
