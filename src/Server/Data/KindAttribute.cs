namespace Quendrix.Server.Data;

/// <summary>
/// What the database calls the records of a class. It stays when the class gets another name: what clubs have until then is found by it.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
internal sealed class KindAttribute(string name) : Attribute
{
    public string Name => name;

    /// <summary>Where a fault of the disk has damaged a record, the world goes on with an older one or without any.</summary>
    public bool CanBeLost { get; init; }
}
