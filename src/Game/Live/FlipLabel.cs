using System.Numerics;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;

namespace Quendrix.Game.Live;

/// <summary>A figure of a score board. A new one turns in like a plate.</summary>
internal sealed class FlipLabel : RichLabel
{
    private const float HalfTurn = 0.12f;

    /// <summary>Shown at the end of a turn that is on its way.</summary>
    private string next = "";

    /// <param name="turned">Runs once the text can be read, for what changes with it.</param>
    public void Turn(string text, Action? turned = null)
    {
        if (next == text || !IsShown || Text.Length == 0)
        {
            if (next != text) Text = next = text;
            turned?.Invoke();
            return;
        }
        next = text;
        Animate(HalfTurn, progress => Scale = new Vector2(1, MathF.Cos(progress * MathF.PI / 2)), EaseType.linear, property: nameof(Turn), end: () =>
        {
            Text = next;
            turned?.Invoke();
            Animate(HalfTurn, progress => Scale = new Vector2(1, MathF.Sin(progress * MathF.PI / 2)), EaseType.linear, property: nameof(Turn));
        });
    }
}
