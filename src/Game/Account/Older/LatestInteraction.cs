namespace Quendrix.Game.Account.Older;

/// <summary>What a new manager did last while he described his club.</summary>
internal enum LatestInteraction { None, SelectClubName, SelectManagerName, SelectCountry, Register }
