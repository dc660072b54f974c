using System.Buffers.Binary;
using System.Text;

namespace Quendrix.Model.Chat.Wire;

internal sealed class WireWriter(ushort id) : WireFields
{
    private readonly MemoryStream bytes = Begin(id);

    public byte[] Written => bytes.ToArray();

    public override void Pass(ref bool value) => bytes.WriteByte(value ? (byte)1 : (byte)0);

    public override void Pass(ref int value)
    {
        Span<byte> number = stackalloc byte[4];
        BinaryPrimitives.WriteInt32LittleEndian(number, value);
        bytes.Write(number);
    }

    public override void Pass(ref string? value)
    {
        bytes.WriteByte(value is null ? (byte)0 : (byte)1);
        if (value is null) return;
        var text = Encoding.UTF8.GetBytes(value);
        if (text.Length > WireFormat.LongestText) throw new ArgumentException($"A text of {text.Length} bytes is too long for the chat.");
        Write((ushort)text.Length);
        bytes.Write(text);
    }

    public override void Pass(ref List<string> values)
    {
        bytes.WriteByte(1);
        var count = values.Count;
        Pass(ref count);
        foreach (var value in values)
        {
            var text = value;
            Pass(ref text!);
        }
    }

    public override void Pass(ref FriendOnlineMessageType value) => bytes.WriteByte((byte)(2 * (int)value));

    private static MemoryStream Begin(ushort id)
    {
        var stream = new MemoryStream(64);
        stream.Write([(byte)id, (byte)(id >> 8)]);
        return stream;
    }

    private void Write(ushort number) => bytes.Write([(byte)number, (byte)(number >> 8)]);
}
