namespace Quendrix.Server.Data;

/// <summary>
/// What the database calls the records of a class. It stays when the class gets another name: what clubs have until then is found by it.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
internal sealed class KindAttribute(string name) : Attribute
{
    public string Name => name;
}
