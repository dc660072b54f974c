using System.IO.Hashing;
using System.Runtime.InteropServices;
using Microsoft.Data.Sqlite;

namespace Quendrix.Server.Data;

/// <summary>Helps against a fault of the disk that has damaged records, and against somebody who has deleted the file.</summary>
partial class Database
{
    /// <summary>A fault may have hit the key instead of the body, or what kind of value that is.</summary>
    private const string Unreadable = "sum is not sum_of(kind, id, body) or typeof(body) <> 'text'";

    /// <summary>Finds damaged records in a world from before there were sums.</summary>
    private const string UnreadableOfOld = "typeof(body) <> 'text' or not is_id(id) or not is_readable(kind, body)";

    /// <summary>Clubs change their leagues between seasons. Only within one do older records fit to the others.</summary>
    private const string IsSameSeason = "not exists (select id from spare.document where kind = 'League' except select id from document where kind = 'League')";

    public bool HasManagers => Command("select 1 from document where kind = 'Account' limit 1").ExecuteScalar() != null;

    /// <summary>It has managers, and nothing in it is damaged.</summary>
    public bool IsWorthKeeping() => HasManagers && FindUnreadable(Unreadable).Count == 0;

    /// <summary>Writes the world as it is now to another file, which is never there in half.</summary>
    public void CopyTo(string copy)
    {
        var fresh = copy + ".new";
        File.Delete(fresh);
        KeepPrivate(fresh);
        try
        {
            Execute("vacuum into $1", fresh);
            using (var file = File.OpenWrite(fresh)) file.Flush(flushToDisk: true);
            File.Move(fresh, copy, overwrite: true);
        }
        finally
        {
            // On a full disk every bit of room counts.
            File.Delete(fresh);
        }
    }

    /// <summary>A single wrong letter changes it, also where the record could still be read.</summary>
    private static long SumOf(string? kind, string? id, string? body) => (long)Sum(body, Sum(id, Sum(kind, 0)));

    private static ulong Sum(string? text, ulong seed) => XxHash3.HashToUInt64(MemoryMarshal.AsBytes(text.AsSpan()), (long)seed);

    /// <summary>The file is gone, but still open: nothing of it is lost yet.</summary>
    private void PutBack()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var rescued = path + ".rescued";
        CopyTo(rescued);
        Dispose();
        // They belong to the file that is gone.
        foreach (var rest in new[] { "-wal", "-shm" }) File.Delete(path + rest);
        File.Move(rescued, path, overwrite: true);
        connection = Connect();
        Open();
    }

    /// <summary>
    /// Replaces records that can't be read, or leaves them out, so that they are made anew. An older world becomes one of today in the
    /// same step: wherever that is cut off, it is still wholly the older one.
    /// </summary>
    private void Mend(bool isOld, string? spare)
    {
        var unreadable = FindUnreadable(isOld ? UnreadableOfOld : Unreadable);
        var readable = unreadable.Count > 0 ? AttachSpare(spare) : "";
        Begin();
        if (isOld) AddSums();
        foreach (var (kind, id) in unreadable)
            if (!Replace(kind, id, readable)) throw new InvalidDataException($"{kind} {id} in {path} can't be read.");
        if (isOld) Renew();
        RestoreNames();
        Commit();
        if (unreadable.Count > 0) Execute("detach spare");
    }

    /// <summary>A copy that is damaged itself helps nobody.</summary>
    /// <returns>What holds for records in it that can be read.</returns>
    private string AttachSpare(string? spare)
    {
        Execute("attach $1 as spare", spare != null && IsWhole(spare) ? spare : ":memory:");
        if (Command("pragma spare.user_version").ExecuteScalar() is (long)Version) return "sum is sum_of(kind, id, body)";
        Execute("create table if not exists spare.document (kind text, id text, body text)");
        return "is_readable(kind, body)";
    }

    private static bool IsWhole(string spare)
    {
        if (!File.Exists(spare)) return false;
        try
        {
            var place = new SqliteConnectionStringBuilder { DataSource = spare, Mode = SqliteOpenMode.ReadOnly, Pooling = false };
            using var database = new SqliteConnection(place.ToString());
            database.Open();
            using var check = database.CreateCommand();
            check.CommandText = "pragma quick_check(1)";
            return check.ExecuteScalar() is "ok";
        }
        catch (SqliteException)
        {
            return false;
        }
    }

    /// <summary>
    /// Accounts are found by their names. Older games founded clubs without, and a fault may have hit one. The others are looked
    /// for only after a fault, since there are many.
    /// </summary>
    private void RestoreNames()
    {
        var damaged = Command("delete from name where sum is not sum_of(kind, name, id) or not is_id(id)").ExecuteNonQuery();
        RestoreNames(NameKind.Manager, "Account", "upper(json_extract(body, '$.ClubId'))");
        RestoreNames(NameKind.Device, "Account", "json_extract(body, '$.Device')");
        if (damaged == 0) return;
        RestoreNames(NameKind.Facebook, "Account", "upper(json_extract(body, '$.Facebook'))");
        RestoreNames(NameKind.Club, "ClubData", "look_of(json_extract(body, '$.Name'))");
        RestoreNames(NameKind.Alliance, "AllianceData", "look_of(json_extract(body, '$.Name'))");
        RestoreNames(NameKind.AllianceKey, "AllianceData", "upper(json_extract(body, '$.AllianceKey'))");
    }

    /// <summary>Of two accounts with the same device, the one that has moved there has it.</summary>
    private void RestoreNames(NameKind name, string kind, string value) => Execute($"""
        insert or ignore into name select '{name}', {value}, id, sum_of('{name}', {value}, id) from document
        where kind = '{kind}' and {value} <> '' order by json_extract(body, '$.Recoveries') desc
        """);

    private List<(string Kind, string Id)> FindUnreadable(string condition)
    {
        using var rows = Command($"select kind, id from document where {condition}").ExecuteReader();
        var found = new List<(string, string)>();
        while (rows.Read()) found.Add((rows.GetString(0), rows.GetString(1)));
        return found;
    }

    /// <returns>False for what only its manager could make again.</returns>
    private bool Replace(string kind, string id, string readable)
    {
        var isNeighbours = Command("select 1 from document where kind = 'Neighbour' and id = $1", id).ExecuteScalar() != null;
        if (!isNeighbours && !Kinds.CanBeLost(kind)) return false;
        Execute("delete from document where kind = $1 and id = $2", kind, id);
        Execute($"""
            insert into document select kind, id, body, sum_of(kind, id, body) from spare.document
            where kind = $1 and id = $2 and {readable} and {IsSameSeason}
            """, kind, id);
        return Kinds.CanBeLost(kind) || kind == "SquadData" || Command("select 1 from document where kind = $1 and id = $2", kind, id).ExecuteScalar() != null;
    }
}
