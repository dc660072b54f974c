using Quendrix.Model.Strings;

namespace Quendrix.Server.Data;

/// <summary>Worlds of older games become ones of today.</summary>
partial class Database
{
    private void AddSums()
    {
        foreach (var table in new[] { "document", "name" })
            if (Command($"select 1 from pragma_table_info('{table}') where name = 'sum'").ExecuteScalar() == null)
                Execute($"alter table {table} add column sum integer");
    }

    /// <summary>Older worlds know clubs by the letters of their names, not by the look, and not since when the computer runs them.</summary>
    private void Renew()
    {
        var names = new List<(string Name, Guid Id)>();
        using (var rows = Command("select name, id from name where kind = 'Club' and is_id(id)").ExecuteReader())
            while (rows.Read()) names.Add((rows.GetString(0), rows.GetGuid(1)));

        foreach (var (name, id) in names.Where(static club => NameLook.Of(club.Name) != club.Name))
        {
            DeleteName(nameof(NameKind.Club), name, id);
            if (FindName(nameof(NameKind.Club), NameLook.Of(name)) == null) WriteName(nameof(NameKind.Club), NameLook.Of(name), id);
        }
        Execute("""
            update document set body = json_set(body, '$.Founded', (
                select json_extract(club.body, '$.FoundedDate') from document club where club.kind = 'ClubData' and club.id = document.id))
            where kind = 'Neighbour' and json_extract(body, '$.Founded') is null
            """);
        Execute("update document set sum = sum_of(kind, id, body)");
        Execute("update name set sum = sum_of(kind, name, id)");
        Execute($"pragma user_version = {Version}");
        // The version stands in two places, as a fault could make one of them any number.
        Execute($"pragma application_id = {Version}");
    }
}
