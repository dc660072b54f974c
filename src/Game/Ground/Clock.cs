using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Ground;

/// <summary>How long it is until then. Past that it stands still.</summary>
internal sealed class Clock : Label, IEachFrame
{
    public Clock(DateTime end)
    {
        End = end;
        Style = Lettering.Strong;
        EachFrame(0);
    }

    public DateTime End { get; set; }

    public void EachFrame(float seconds) => Text = CountDown.Write(End - DataManager.Instance.ServerTime);
}
