using Quendrix.Engine;

namespace Quendrix.Game.Core.Schedule;

partial class FixtureHandler
{
    private static string Folder => Stage.Current.Services.DataFolder + "/Fixture/";

    private static string SaveFile => Folder + "Fixture.fhl";

    private static Guid User => UserManager.Instance.UserData!.ID;

    private static FixtureSaveData New() => new() { userID = User };

    private static FixtureSaveData Load()
    {
        if (!SaveHelper.IsFileExist(SaveFile)) return New();
        if (SaveHelper.TryLoad(SaveFile, out FixtureSaveData? loaded) && loaded.userID == User && loaded.Lists.All(static list => list is not null))
            return loaded;
        Log.Warning("FixtureHandler: the save file is damaged or another user's, and is deleted.");
        SaveHelper.TryDelete(SaveFile);
        return New();
    }

    private void Save()
    {
        if (!saved.IsEmpty) SaveHelper.TrySave(Folder, SaveFile, saved);
        else if (SaveHelper.IsFileExist(SaveFile)) SaveHelper.TryDelete(SaveFile);
    }
}
