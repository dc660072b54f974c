using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Hints;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players.Widgets;

/// <summary>A player's role. While he trains for another one, which is always the all-rounder's, it stands behind it.</summary>
public sealed class UINodeRole : Row, IExplained
{
    private readonly RoleBadge currentRole;
    private readonly RoleBadge nextRole;
    private readonly Row training;

    public UINodeRole(float size = 38) : base(spacing: 4)
    {
        Add(currentRole = new RoleBadge(size));
        Add(training = new Row(spacing: 4)
        {
            Active = false,
            Children =
            [
                new Image { Width = size * 0.6f, Height = size * 0.6f, SpriteName = "forward", Tint = Ink.Faint },
                nextRole = new RoleBadge(size) { Role = ROLES.AR, Opacity = 0.5f },
            ],
        });
    }

    /// <summary>There is no room for two roles: the arrow alone says that he learns one.</summary>
    public bool IsShort
    {
        init => nextRole.Active = !value;
    }

    /// <summary>What players learn is their own club's matter, and isn't shown in an alliance's squad.</summary>
    public void Set(PlayerData player) => SetRoles(player.GetRole(), player.IsTrainingRole && !UserManager.Instance.IsAllianceSquadActive);

    public Element? Explain() => currentRole.Role == ROLES.NONE ? null : HintBubble.Text(Localize($"role_{currentRole.Role}"));

    public void SetRoles(ROLES role, bool isTraining)
    {
        currentRole.Role = role;
        training.Active = isTraining;
    }
}
