using Quendrix.Engine.Layout;
using Quendrix.Game.Core;

namespace Quendrix.Game.Alliance;

/// <summary>What others change too: it is loaded at each visit, and when one of them has done something.</summary>
internal abstract class SharedTab : Column
{
    protected static Guid Alliance => UserManager.Instance.ClubData!.AllianceID;

    protected abstract void Load();

    protected override void OnShown()
    {
        base.OnShown();
        AllianceManager.Instance.OthersActed += Load;
        Load();
    }

    protected override void OnHidden()
    {
        if (AllianceManager.HasInstance) AllianceManager.Instance.OthersActed -= Load;
        base.OnHidden();
    }
}
