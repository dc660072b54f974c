namespace Quendrix.Model.Sheets;

/// <summary>A bundle that can be fetched.</summary>
public sealed record BundleNameCompleteInfo(string VersionCode, string BundleName, string FullUrl);
