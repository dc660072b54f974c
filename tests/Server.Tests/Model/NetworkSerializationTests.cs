using Quendrix.Model.Wire;

namespace Quendrix.Server.Tests.Model;

public class NetworkSerializationTests
{
    [Fact]
    public void A_request_without_values_takes_21_bytes()
    {
        var bytes = NetworkSerialization.Serialize(new NetworkCommunicationModel("GetLeagueStatus"));

        Assert.Equal("0A0F4765744C656167756553746174757312027B7D", Convert.ToHexString(bytes));
    }

    [Fact]
    public void Values_keep_their_order_form_and_digits()
    {
        var sent = new NetworkCommunicationModel("ClaimDailyReward");
        sent.AddValueData("RewardIndex", 3);
        sent.AddValueData("Amount", 1.0);
        sent.AddValueData("Cash", 12345678901234567.89m);
        sent.AddValueData("Nothing", null);
        sent.AddValueData("default_userID", Guid.Empty);
        Assert.Throws<ArgumentException>(() => sent.AddValueData("Nothing", 1));

        var bytes = NetworkSerialization.Serialize(sent);
        Assert.EndsWith(
            "{\n  \"RewardIndex\": 3,\n  \"Amount\": 1.0,\n  \"Cash\": 12345678901234567.89,\n  \"Nothing\": null,\n" +
            "  \"default_userID\": \"00000000-0000-0000-0000-000000000000\"\n}", System.Text.Encoding.UTF8.GetString(bytes));

        var received = NetworkSerialization.Deserialize(bytes);
        Assert.Equal("ClaimDailyReward", received.ActionName);
        Assert.Equal(12345678901234567.89m, received.Values.Value<decimal>("Cash"));
        Assert.Equal(bytes, NetworkSerialization.Serialize(received));
    }

    [Fact]
    public void Dates_keep_their_zone_and_texts_that_look_like_dates_their_letters()
    {
        var (time, name) = (new DateTime(2030, 5, 1, 18, 0, 0, DateTimeKind.Utc), "2030-05-01T18:00:00+02:00");
        var sent = new NetworkCommunicationModel("Register");
        sent.AddValueData("Time", time);
        sent.AddValueData("Name", name);

        var values = NetworkSerialization.Deserialize(NetworkSerialization.Serialize(sent)).Values;
        var received = (DateTime)NetworkSerialization.Read(values["Time"]!, typeof(DateTime))!;
        Assert.Equal((time, DateTimeKind.Utc), (received, received.Kind));
        Assert.Equal(name, NetworkSerialization.Read(values["Name"]!, typeof(string)));
    }

    [Theory]
    [InlineData("", "Unknown", "{}")]
    [InlineData("12077B2261223A317D", "Unknown", "{\"a\":1}")] // no action
    [InlineData("0A0141" + "1A0158" + "12027B7D", "A", "{}")] // an unknown field between the two
    [InlineData("0A0141" + "0A0142", "B", "{}")] // the last one counts
    [InlineData("0A00", "", "{}")]
    public void Incomplete_and_newer_messages_are_read(string hex, string action, string values)
    {
        var message = NetworkSerialization.Deserialize(Convert.FromHexString(hex));

        Assert.Equal(action, message.ActionName);
        Assert.Equal(values, message.Values.ToString(Newtonsoft.Json.Formatting.None));
    }

    [Theory]
    [InlineData("0A0F4765")] // cut off
    [InlineData("0801")] // a number where the action belongs
    [InlineData("12025B5D")] // a list
    [InlineData("12047B7D7B7D")] // two objects
    [InlineData("1200")]
    public void Broken_messages_are_refused(string hex) =>
        Assert.ThrowsAny<Exception>(() => NetworkSerialization.Deserialize(Convert.FromHexString(hex)));
}
