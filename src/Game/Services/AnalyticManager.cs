using Quendrix.Game.Core;

namespace Quendrix.Game.Services;

/// <summary>Writes what players do into a log on this machine. Nothing leaves it.</summary>
public sealed partial class AnalyticManager : Singleton<AnalyticManager>
{
}
