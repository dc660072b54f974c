namespace Quendrix.Server.Data;

/// <summary>What the database calls a record, where that isn't the name of its type.</summary>
[AttributeUsage(AttributeTargets.Class)]
internal sealed class KindAttribute(string name) : Attribute
{
    public static string Of(Type type) =>
        type.GetCustomAttributes(typeof(KindAttribute), inherit: false) is [KindAttribute kind] ? kind.Name : type.Name;

    private string Name => name;
}
