using System.IO.Hashing;
using System.Runtime.InteropServices;

namespace Quendrix.Server.Data;

/// <summary>Helps against a fault of the disk that has damaged records, and against somebody who has deleted the file.</summary>
partial class Database
{
    /// <summary>A fault may have hit the key instead of the body. Records from before there were sums have none yet.</summary>
    private const string Unreadable = "sum <> sum_of(body) or not json_valid(body) or length(id) <> 36";

    /// <summary>Clubs change their leagues between seasons. Only within one do older records fit to the others.</summary>
    private const string IsSameSeason = "not exists (select id from spare.document where kind = 'League' except select id from document where kind = 'League')";

    /// <summary>It has managers, and nothing in it is damaged.</summary>
    public bool IsWorthKeeping() =>
        Command("select 1 from document where kind = 'Account' limit 1").ExecuteScalar() != null && FindUnreadable().Count == 0;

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
    private static long SumOf(string body) => (long)XxHash3.HashToUInt64(MemoryMarshal.AsBytes(body.AsSpan()));

    /// <summary>Older worlds have a table without.</summary>
    private void AddSums()
    {
        if (Command("select 1 from pragma_table_info('document') where name = 'sum'").ExecuteScalar() == null)
            Execute("alter table document add column sum integer");
    }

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

    /// <summary>Replaces records that can't be read, or leaves them out, so that they are made anew.</summary>
    private void Mend(string? spare)
    {
        var unreadable = FindUnreadable();
        if (unreadable.Count == 0) return;
        Execute("attach $1 as spare", spare != null && File.Exists(spare) ? spare : ":memory:");
        Execute("create table if not exists spare.document (kind text, id text, body text)");
        Begin();
        foreach (var (kind, id) in unreadable)
            if (!Replace(kind, id)) throw new InvalidDataException($"{kind} {id} in {path} can't be read.");
        Commit();
        Execute("detach spare");
    }

    /// <summary>Accounts are found by their names. Older games founded clubs without, and a fault may have hit one.</summary>
    private void RestoreNames()
    {
        Execute("insert or ignore into name select 'Manager', upper(json_extract(body, '$.ClubId')), id from document where kind = 'Account'");
        Execute("""
            insert or ignore into name select 'Device', json_extract(body, '$.Device'), id from document
            where kind = 'Account' and json_extract(body, '$.Device') <> '' order by json_extract(body, '$.Recoveries') desc
            """);
    }

    private List<(string Kind, string Id)> FindUnreadable()
    {
        using var rows = Command($"select kind, id from document where {Unreadable}").ExecuteReader();
        var found = new List<(string, string)>();
        while (rows.Read()) found.Add((rows.GetString(0), rows.GetString(1)));
        return found;
    }

    /// <returns>False for what only its manager could make again.</returns>
    private bool Replace(string kind, string id)
    {
        var isNeighbours = Command("select 1 from document where kind = 'Neighbour' and id = $1", id).ExecuteScalar() != null;
        if (!isNeighbours && !Kinds.CanBeLost(kind)) return false;
        Execute("delete from document where kind = $1 and id = $2", kind, id);
        Execute($"insert into document select kind, id, body, sum_of(body) from spare.document where kind = $1 and id = $2 and json_valid(body) and {IsSameSeason}", kind, id);
        return Kinds.CanBeLost(kind) || kind == "SquadData" || Command("select 1 from document where kind = $1 and id = $2", kind, id).ExecuteScalar() != null;
    }
}
