namespace Quendrix.Game.Startup;

partial class DownloadingAssetController
{
    /// <summary>The number that a player can tell us when the game had to stop.</summary>
    public enum ErrorCode
    {
        NoInternetConnection = 1001,
        LostInternetConnection = 1002,
        FailAutoRegister = 2001,
        ErrorRequestSupportedVersionCsv = 4000,
        ErrorRequestServerInfoCsv = 4005,
        FailToParseSupportedVersionCsv = 4010,
        FieldMissingInSupportedVersionCsv = 4014,
        ErrorRequestManifestBundle = 4021,
        FailToGetCachedAssetBundleFromWebRequest = 4033,
    }
}
