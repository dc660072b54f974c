using System.Buffers.Binary;
using System.Text;

namespace Quendrix.Model.Chat.Wire;

/// <summary>Reads what somebody else wrote: nothing is made larger than the bytes that are there.</summary>
internal sealed class WireReader(ReadOnlyMemory<byte> message) : WireFields
{
    private static readonly Encoding Text = new UTF8Encoding(false, throwOnInvalidBytes: true);

    private ReadOnlyMemory<byte> rest = message;

    public bool IsAtEnd => rest.IsEmpty;

    public ushort ReadId() => BinaryPrimitives.ReadUInt16LittleEndian(Take(2));

    public override void Pass(ref bool value) => value = Take(1)[0] != 0;

    public override void Pass(ref int value) => value = BinaryPrimitives.ReadInt32LittleEndian(Take(4));

    public override void Pass(ref string? value) =>
        value = Take(1)[0] == 0 ? null : Text.GetString(Take(BinaryPrimitives.ReadUInt16LittleEndian(Take(2))));

    public override void Pass(ref List<string> values)
    {
        values = [];
        if (Take(1)[0] == 0) return;
        var count = 0;
        Pass(ref count);
        for (; count > 0; count--)
        {
            string? value = null;
            Pass(ref value);
            values.Add(value ?? "");
        }
    }

    public override void Pass(ref FriendOnlineMessageType value) => value = (FriendOnlineMessageType)(Take(1)[0] / 2);

    private ReadOnlySpan<byte> Take(int count)
    {
        if (count > rest.Length) throw new FormatException("The message is cut short.");
        var taken = rest[..count];
        rest = rest[count..];
        return taken.Span;
    }
}
