using Quendrix.Engine.Drawing;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Alliance.Helping;

/// <summary>Whoever is alone in his alliance can invite others. Some find it by themselves, if they may.</summary>
internal sealed class InviteHelp : IAllianceHelp
{
    public int Order => 4;

    public HelpCard? Find(AllianceManager manager)
    {
        if (manager.AllianceData is not { Member.Count: 1 } alliance) return null;
        var note = HelpCard.Text(Localize(alliance.IsPublic ? "al_others_will_come" : "al_others_need_key"));
        return new HelpCard(new Image { SpriteName = "friends" }, Localize("al_invite"), note, null,
            new TextButton(Localize("al_copy_key"), () => AllianceOverviewUI.Copy(alliance.AllianceKey)) { Weight = ButtonWeight.Outlined });
    }
}
