using Newtonsoft.Json;

namespace Quendrix.Server.Live.Engine;

/// <summary>Writes an innings as one short text, with a letter for each number: whole seasons of them are kept.</summary>
internal sealed class DeliveriesConverter : JsonConverter<List<Delivery>>
{
    /// <summary>Numbers begin at -1, which is nobody.</summary>
    private const char Nobody = '@';

    private const int Letters = 9;

    public override void WriteJson(JsonWriter writer, List<Delivery>? deliveries, JsonSerializer serializer) =>
        writer.WriteValue(string.Concat(deliveries!.SelectMany(Write)));

    public override List<Delivery> ReadJson(JsonReader reader, Type type, List<Delivery>? old, bool hasOld, JsonSerializer serializer) =>
        [.. ((string)reader.Value!).Chunk(Letters).Select(Read)];

    private static IEnumerable<char> Write(Delivery ball) =>
        new[]
        {
            ball.Over, ball.Ball, ball.Striker, ball.Partner, ball.Bowler, (int)ball.Outcome, ball.Runs, ball.Fielder,
            ball.IsPartnerOut ? 1 : 0,
        }.Select(static number => (char)(Nobody + 1 + number));

    private static Delivery Read(char[] letters)
    {
        var numbers = Array.ConvertAll(letters, static letter => letter - Nobody - 1);
        return new Delivery(numbers[0], numbers[1], numbers[2], numbers[3], numbers[4], (Outcome)numbers[5], numbers[6], numbers[7])
        {
            IsPartnerOut = numbers[8] == 1,
        };
    }
}
