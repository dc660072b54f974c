using System.Text.RegularExpressions;
using Quendrix.Engine;
using Quendrix.Game.Core;
using Quendrix.Harness;
using Quendrix.Model.Account;
using Quendrix.Server;

namespace Quendrix.Game.Tests;

/// <summary>What may know what. Whoever breaks it finds a common place for what both need, or lets the other one ask.</summary>
public sealed partial class DependencyTests
{
    private static readonly string[] Common = ["Core", "Net", "Services", "Ui"];

    /// <summary>Each import of a folder of the game by another: where it stands, and both folders.</summary>
    private static readonly (string File, string From, string To)[] Imports =
    [
        .. from file in Repository.Code("src/Game")
           let folder = file.Key.Split('/')[0]
           from used in GameFolder().Matches(file.Value).Select(static match => match.Groups[1].Value).Distinct()
           where used != folder
           select (file.Key, folder, used),
    ];

    [Fact]
    public void The_common_folders_know_no_feature() =>
        CheckNone(Imports.Where(static import => Common.Contains(import.From) && !Common.Contains(import.To)));

    [Fact]
    public void Features_import_each_other_one_way_only()
    {
        var left = Imports.Where(static import => !Common.Contains(import.From) && !Common.Contains(import.To)).ToList();
        // Whoever imports nobody, or only such, is in no circle; nor is whoever nobody imports.
        while (left.RemoveAll(import => left.All(other => other.From != import.To) || left.All(other => other.To != import.From)) > 0)
        {
        }
        CheckNone(left);
    }

    [Theory]
    [InlineData(typeof(Stage))]
    [InlineData(typeof(UserData))]
    [InlineData(typeof(UserManager), "Quendrix.Engine", "Quendrix.Model")]
    [InlineData(typeof(GameServer), "Quendrix.Model")]
    public void Each_part_knows_only_those_below_it(Type one, params string[] known) =>
        Assert.Equal(known, one.Assembly.GetReferencedAssemblies().Select(static part => part.Name!)
            .Where(static name => name.StartsWith("Quendrix.", StringComparison.Ordinal)).Order());

    private static void CheckNone(IEnumerable<(string File, string From, string To)> imports) =>
        Assert.True(!imports.Any(), string.Join('\n', imports.Select(static import => $"{import.File} imports {import.To}")));

    [GeneratedRegex(@"(?<!namespace )Quendrix\.Game\.(\w+)")]
    private static partial Regex GameFolder();
}
