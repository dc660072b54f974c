using System.Text;
using Newtonsoft.Json;
using Quendrix.Engine;
using Quendrix.Engine.Platform;
using Quendrix.Game.Net;
using Quendrix.Model.Strings;

namespace Quendrix.Game.Core;

/// <summary>
/// The words that names and chat can't have: those that came with the game, or newer ones from the server, kept with the saves.
/// </summary>
public sealed class ProhibitedWordManager : Singleton<ProhibitedWordManager>
{
    private const string PROHIBITED_WORDS_FILE_NAME = "ProhibitedWords";

    private ProhibitedWords? words;

    public ProhibitedWords Words => words ??= Load();

    private string FilePath => Path.Combine(Stage!.Services.DataFolder, PROHIBITED_WORDS_FILE_NAME);

    /// <summary>Fetches a newer list, if there is one. Nobody waits for it.</summary>
    public void CheckUpdateFromServer() => NetworkController.Instance.IsProhibitedWordUpdate(Words.Version).Quietly().Then(reply =>
    {
        if (!reply.IsUpdate || reply.Words.Count == 0) return;
        words = new ProhibitedWords(reply.Version ?? "", reply.Words);
        SafeFile.Write(FilePath, [.. Encoding.UTF8.Preamble, .. Encoding.UTF8.GetBytes(words.ToString())]);
    });

    private ProhibitedWords Load()
    {
        if (!File.Exists(FilePath)) return ProhibitedWords.BuiltIn;
        try
        {
            return ProhibitedWords.Parse(File.ReadAllText(FilePath));
        }
        catch (Exception exception) when (exception is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The prohibited words can't be read, and those of the game count: {exception.Message}");
            return ProhibitedWords.BuiltIn;
        }
    }
}
