using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;

namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>A league match is near, so the assistant says from when on there is time for a cup.</summary>
internal sealed class TellWhenCupsOpen : ShowText
{
    protected override string Words
    {
        get
        {
            MatchDataManager.Instance.TryGetCupLockedTime(out _, out var end);
            return Localize(Text, TimeFormat.GetTime(TimeFormat.ToLocal(end)));
        }
    }
}
