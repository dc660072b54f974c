namespace Quendrix.Server.Actions;

/// <summary>The action may be asked for by somebody who hasn't logged in.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class BeforeLoginAttribute : Attribute;
