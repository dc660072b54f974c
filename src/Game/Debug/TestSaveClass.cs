using Quendrix.Engine;
using Quendrix.Game.Core;

namespace Quendrix.Game.Debug;

/// <summary>A record to try with it whether files can be saved and read here.</summary>
internal sealed class TestSaveClass
{
    public string testString = "";

    public static string TryOut()
    {
        var folder = Path.Combine(Stage.Current.Services.DataFolder, "TestSaveFiles");
        var file = Path.Combine(folder, "TestSaveFiles.sav");
        var text = $"This is a test of {DateTime.Now:T}.";
        if (!SaveHelper.TrySave(folder, file, new TestSaveClass { testString = text }))
            return $"fail to test save file on local folder. Full file path is {file}";
        var isRead = SaveHelper.TryLoad(file, out TestSaveClass? loaded) && loaded.testString == text;
        return isRead ? $"It is saved in {file} and can be read." : $"{file} is saved but can't be read.";
    }
}
