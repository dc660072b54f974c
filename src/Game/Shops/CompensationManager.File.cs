using Quendrix.Engine;
using Quendrix.Game.Core;

namespace Quendrix.Game.Shops;

partial class CompensationManager
{
    private CompensationSaveData compensationSaveData = new();

    private static string Folder => Stage.Current.Services.DataFolder + "/Compensation/";

    private static string SavePath => Folder + "Compensation.cpm";

    private void LoadFile()
    {
        var user = UserManager.Instance.UserData!.ID;
        compensationSaveData = new CompensationSaveData { userID = user };
        if (!SaveHelper.IsFileExist(SavePath)) return;
        if (SaveHelper.TryLoad(SavePath, out CompensationSaveData? loaded) && loaded.userID == user && loaded.IsSound)
            compensationSaveData = loaded;
        else
        {
            Log.Warning("CompensationManager: failt to load compensationSaveData. Save file is corrupted or the file structure has been changed or " +
                "userID might be changed. The save file will be deleted.");
            SaveHelper.TryDelete(SavePath);
        }
    }

    private void SaveFile() => SaveHelper.TrySave(Folder, SavePath, compensationSaveData);
}
