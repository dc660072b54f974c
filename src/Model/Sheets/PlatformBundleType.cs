namespace Quendrix.Model.Sheets;

/// <summary>What a bundle was made for.</summary>
public enum PlatformBundleType { None, Android, iOS, Windows }
