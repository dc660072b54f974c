namespace Quendrix.Model.Sheets;

/// <summary>Whom a server serves.</summary>
public enum BundleTierType { None, Development, Staging, Production }
