using Quendrix.Engine.Layout;

namespace Quendrix.Harness;

/// <summary>Something on the screen that a text or name can mean.</summary>
/// <param name="Shown">Where the pointer goes.</param>
/// <param name="Meant">What it is about, as the button around a text.</param>
/// <param name="Obstacle">Why a person couldn't do it; null when nothing is in the way.</param>
internal sealed record Aim(Element Shown, Element Meant, string? Obstacle = null);
