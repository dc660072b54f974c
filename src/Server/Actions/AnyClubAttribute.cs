namespace Quendrix.Server.Actions;

/// <summary>The club in the request may be somebody else's.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class AnyClubAttribute : Attribute;
