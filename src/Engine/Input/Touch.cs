using System.Numerics;

namespace Quendrix.Engine.Input;

/// <summary>A finger on the screen. The mouse with its button held is touch 0.</summary>
public readonly record struct Touch(int Id, Vector2 Position, Vector2 Delta, TouchPhase Phase);
