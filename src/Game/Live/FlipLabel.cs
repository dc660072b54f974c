using System.Numerics;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;

namespace Quendrix.Game.Live;

/// <summary>A figure of a score board. A new one turns in like a plate.</summary>
internal sealed class FlipLabel : Label
{
    private const float HalfTurn = 0.12f;

    /// <summary>Shown at the end of a turn that is on its way.</summary>
    private string next = "";

    public void Turn(string text)
    {
        if (next == text) return;
        next = text;
        if (!IsShown || Text.Length == 0)
        {
            Text = text;
            return;
        }
        Animate(HalfTurn, progress => Scale = new Vector2(1, MathF.Cos(progress * MathF.PI / 2)), EaseType.linear, property: nameof(Turn), end: () =>
        {
            Text = next;
            Animate(HalfTurn, progress => Scale = new Vector2(1, MathF.Sin(progress * MathF.PI / 2)), EaseType.linear, property: nameof(Turn));
        });
    }
}
