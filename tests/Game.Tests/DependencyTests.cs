using System.Text.RegularExpressions;
using Quendrix.Engine;
using Quendrix.Game.Core;
using Quendrix.Harness;
using Quendrix.Model.Account;
using Quendrix.Server;
using Quendrix.Server.Data;

namespace Quendrix.Game.Tests;

/// <summary>What may know what. Whoever breaks it finds a common place for what both need, or lets the other one ask.</summary>
public sealed class DependencyTests
{
    private static readonly string[] Common = ["Core", "Net", "Services", "Ui"];

    /// <summary>What the server's features stand on: accounts and money, and clubs with their players, trainings and matches.</summary>
    private static readonly string[] ServersGround =
        ["Account", "Actions", "Balance", "Data", "Events", "Finance", "Live", "Players", "Reports", "Squad", "Training", "Transport", "World"];

    private static readonly (string File, string From, string To)[] Imports = FindImports("Game");

    [Fact]
    public void The_common_folders_know_no_feature() =>
        CheckNone(Imports.Where(static import => Common.Contains(import.From) && !Common.Contains(import.To)));

    [Fact]
    public void Features_import_each_other_one_way_only() => CheckOneWay(Imports, Common);

    [Fact]
    public void So_do_the_servers_features() => CheckOneWay(FindImports("Server"), ServersGround);

    /// <summary>Only what is spoken to from outside knows features.</summary>
    [Fact]
    public void The_servers_clubs_and_matches_know_no_feature_around_them() =>
        CheckNone(FindImports("Server")
            .Where(static import => import.From != "Transport" && ServersGround.Contains(import.From) && !ServersGround.Contains(import.To)));

    [Theory]
    [InlineData(typeof(Stage))]
    [InlineData(typeof(UserData))]
    [InlineData(typeof(UserManager), "Quendrix.Engine", "Quendrix.Model")]
    [InlineData(typeof(GameServer), "Quendrix.Model")]
    public void Each_part_knows_only_those_below_it(Type one, params string[] known) =>
        Assert.Equal(known, one.Assembly.GetReferencedAssemblies().Select(static part => part.Name!)
            .Where(static name => name.StartsWith("Quendrix.", StringComparison.Ordinal)).Order());

    /// <summary>Whatever is kept needs a name that lasts: a [Kind] on its class.</summary>
    [Fact]
    public void Each_stored_class_has_a_kind()
    {
        var stored = new Regex(@"(?<=\bwork\.(Get|TryGet|GetOrAdd|Look|TryLook|LookOrNew|All|AllAtOnce|Remove)<)\w+(?=>\()", RegexOptions.IgnoreCase);
        var classes = Repository.Code("src/Server").Values.SelectMany(text => stored.Matches(text)).Select(static match => match.Value);
        Assert.Empty(classes.Except(Kinds.All.Keys.Select(static type => type.Name)).Except(["T"]));
    }

    private static void CheckOneWay(IEnumerable<(string File, string From, string To)> imports, string[] common)
    {
        var left = imports.Where(import => !common.Contains(import.From) && !common.Contains(import.To)).ToList();
        // Whoever imports nobody, or only such, is in no circle; nor is whoever nobody imports.
        while (left.RemoveAll(import => left.All(other => other.From != import.To) || left.All(other => other.To != import.From)) > 0)
        {
        }
        CheckNone(left);
    }

    /// <summary>
    /// Each use of a folder of a part by another: where it stands, and both folders. Names written out in the middle count too.
    /// </summary>
    private static (string File, string From, string To)[] FindImports(string part)
    {
        var files = Repository.Code($"src/{part}").Select(static file => (Path: file.Key, Folder: file.Key.Split('/')[0], Text: file.Value)).ToList();
        var types = files.Where(static file => file.Path.Contains('/'))
            .ToLookup(static file => file.Folder, static file => Path.GetFileName(file.Path).Split('.')[0]);
        var named = types.ToDictionary(static folder => folder.Key,
            static folder => new Regex($@"(?<![\w.]){folder.Key}\.({string.Join('|', folder.Distinct())})\b"));
        var imported = new Regex($@"(?<!namespace )Quendrix\.{part}\.(\w+)");
        return
        [
            .. from file in files
               let imports = imported.Matches(file.Text).Select(static match => match.Groups[1].Value)
               from used in imports.Concat(named.Where(folder => folder.Value.IsMatch(file.Text)).Select(static folder => folder.Key)).Distinct()
               where used != file.Folder && types.Contains(used)
               select (file.Path, file.Folder, used),
        ];
    }

    private static void CheckNone(IEnumerable<(string File, string From, string To)> imports) =>
        Assert.True(!imports.Any(), string.Join('\n', imports.Select(static import => $"{import.File} imports {import.To}")));
}
