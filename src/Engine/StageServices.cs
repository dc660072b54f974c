using Quendrix.Engine.Drawing;
using Quendrix.Engine.Platform;
using Quendrix.Engine.Sound;
using Quendrix.Engine.Text;

namespace Quendrix.Engine;

/// <summary>What a stage needs from the machine it runs on. A test brings stand-ins.</summary>
public sealed record StageServices
{
    public TimeProvider Time { get; init; } = TimeProvider.System;

    /// <summary>Holds fonts, sprites, languages and data; see the folder assets/ of the repository.</summary>
    public required AssetFolder Assets { get; init; }

    /// <summary>Where the program keeps its files.</summary>
    public required string DataFolder { get; init; }

    public required Preferences Preferences { get; init; }

    public required IDesktop Desktop { get; init; }

    public required ISoundOutput Sound { get; init; }

    public required IWebClient Web { get; init; }

    public required FontStore Fonts { get; init; }

    public required SpriteStore Sprites { get; init; }
}
