using Quendrix.Engine;
using Quendrix.Engine.Platform;
using Quendrix.Engine.Routines;
using Quendrix.Game.Account;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Scenes;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Startup;

partial class DownloadingAssetController
{
    private static readonly TimeSpan ConnectionLimit = TimeSpan.FromSeconds(5);

    private Func<string>? findVersion;

    private string Version => findVersion?.Invoke() ?? Stage!.Services.Desktop.AppVersion;

    /// <summary>Goes on to the Loading scene when there is a connection and the game is open to this version.</summary>
    /// <param name="search">Finds the server, if there is one.</param>
    public void StartCheckingSupportedVersion(StartupSettings settings, Task<ServerAddress> search)
    {
        findVersion = settings.FindVersion;
        if (LocalizationManager.Instance.IsDamaged)
            Fail(ErrorCode.FailToGetCachedAssetBundleFromWebRequest, "languages can't be read", "broken_game");
        else Run(FindServer(settings.ServerSelect, search));
    }

    private IEnumerator<Wait> FindServer(ServerSelect select, Task<ServerAddress> search)
    {
        yield return Wait.Until(() => search.IsCompleted);
        if (search.IsCompletedSuccessfully) Run(CheckConnection(select, search.Result));
        else
        {
            var reason = search.Exception!.InnerException!;
            Log.Error("DownloadingAssetController: there is no server", reason);
            ShowClosed(reason);
        }
    }

    /// <summary>The game's own server says why it can't open its world.</summary>
    private void ShowClosed(Exception reason)
    {
        switch (reason)
        {
            case InvalidDataException:
                NetworkErrorPopup.Show("damaged_saves", callbackButtonPressed: LostClub.Forget, weight: ButtonWeight.Danger);
                break;
            case NotSupportedException:
                NetworkErrorPopup.Show("newer_saves", callbackButtonPressed: static () => Links.Open("rate"));
                break;
            case IOException or UnauthorizedAccessException:
                NetworkErrorPopup.Show(Localize("no_server_title"), Localize("no_server_message", Stage!.Services.DataFolder), Localize("no_server_button"));
                break;
            default:
                NetworkErrorPopup.Show("broken_game");
                break;
        }
    }

    private IEnumerator<Wait> CheckConnection(ServerSelect select, ServerAddress server)
    {
        WebReply? reply = null;
        Stage!.Services.Web.Get(new Uri(server.Http, "/"), ConnectionLimit, answer => reply = answer);
        yield return Wait.Until(() => reply is not null);
        if (reply!.IsSuccess) Run(CheckSheets(select, server));
        else
        {
            Log.Warning($"DownloadingAssetController: web request error or timeout! Classify as no internet. {reply.Error}");
            AnalyticManager.Instance.ReportNoInternet();
            NetworkErrorPopup.Show("no_internet", (int)ErrorCode.NoInternetConnection);
        }
    }

    private IEnumerator<Wait> CheckSheets(ServerSelect select, ServerAddress server)
    {
        TimeCapturingHelper.Begin("Supported versions");
        AnalyticManager.Instance.ReportLaunch();
        AnalyticManager.Instance.BeginStep(AnalyticEventID.First_02_CheckSupportedVersions);
        LoadingScreen.ShowPhase(LoadingAssetPhase.CheckSupportedVersions);
        var versions = new CsvTextContent("SupportedVersion", new Uri(server.Http, "/sheets/SupportedVersion")).Request();
        var addresses = new CsvTextContent("ServerInfo", new Uri(server.Http, "/sheets/ServerInfo")).Request();
        yield return Wait.Until(() => versions.IsFinished && addresses.IsFinished);
        if (versions.Text is null) Fail(ErrorCode.ErrorRequestSupportedVersionCsv, "nobody sent the supported versions");
        else if (addresses.Text is null) Fail(ErrorCode.ErrorRequestServerInfoCsv, "nobody sent the addresses of the servers");
        else if (MaintenanceConfig.Read(versions.Text, out var config) is { } wrong) Fail(wrong, $"the sheet reads: {versions.Text}");
        else Enter(config, select, server, addresses.Text);
    }

    private void Enter(MaintenanceConfig config, ServerSelect select, ServerAddress server, string addresses)
    {
        ProcessReferralService(config.ReferralSwitch);
        if (!config.IsOnline(select)) ShowMaintenance(config);
        else if (!config.Supports(Version, select)) ShowUpdate(config);
        else Connect(select, server, addresses);
    }

    private void Connect(ServerSelect select, ServerAddress server, string addresses)
    {
        AnalyticManager.Instance.FinishStep();
        // Whoever looks away while he is logged in does it at no step.
        AnalyticManager.Instance.LeaveStart();
        var network = NetworkController.Instance;
        network.ServerSelect = select;
        foreach (var known in network.Servers.Keys) network.Servers[known] = server;
        ServerInfo.Apply(addresses, Version, network.Servers);
        LoadSceneManager.LoadScene(LoadSceneManager.LOADING);
    }

    /// <summary>The game can be fetched where it is rated. That doesn't help where the server is the older one.</summary>
    private void ShowUpdate(MaintenanceConfig config)
    {
        AnalyticManager.Instance.FailStep($"VersionNotSupported:{Version}");
        if (config.IsOlderThan(Version)) NetworkErrorPopup.Show("older_server");
        else NetworkErrorPopup.Show("update_required", callbackButtonPressed: () => Links.Open("rate"));
    }

    /// <summary>The sheet can bring words of its own.</summary>
    private static void ShowMaintenance(MaintenanceConfig config)
    {
        Log.Warning("DownloadingAssetController: the server is currently offline.");
        AnalyticManager.Instance.FailStep("GameOffline");
        NetworkErrorPopup.Show(Or(config.Title, "maintenance_title"), Or(config.Message, "maintenance_message"), Or(config.Button, "maintenance_button"));

        static string Or(string text, string key) => text.Length > 0 ? text : Localize(key);
    }
}
