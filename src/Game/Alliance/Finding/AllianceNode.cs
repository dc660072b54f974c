using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance;

namespace Quendrix.Game.Alliance.Finding;

/// <summary>An alliance's badge and name, and what it says of itself.</summary>
internal sealed class AllianceNode : Row
{
    private readonly AllianceBadge badge = new(64);
    private readonly Label name = new() { Style = Lettering.Strong with { LineHeight = 0.9f }, SmallestSize = Lettering.Smallest };
    private readonly Label message = new() { Style = Lettering.Small, SmallestSize = Lettering.Smallest };

    public AllianceNode() : base(16)
    {
        (Width, Grow) = (0, 1);
        Children = [badge, new Column { Width = 0, Grow = 1, Children = [name, message] }];
    }

    public void Show(AllianceData alliance)
    {
        badge.Set(alliance.Name, Guid.Empty);
        (name.Text, message.Text, message.Active) = (alliance.Name, alliance.Description, alliance.Description.Length > 0);
    }
}
