using Quendrix.Model.Rewards;
using Quendrix.Model.Shops;

namespace Quendrix.Server.Tests.Shops;

public sealed class CompensationTests : IDisposable
{
    private readonly TestServer server = new();

    public void Dispose() => server.Dispose();

    /// <summary>On 4 May 2031.</summary>
    [Theory]
    [InlineData("sorry,5/1/2031,5/4/2031,5,2", true)]
    [InlineData("sorry,5/4/2031 0:01,5/4/2031,5,2", true)]
    [InlineData("sorry,5/4/2031 23:59,5/9/2031,5,2", false)]
    [InlineData("sorry,5/5/2031,5/9/2031,5,2", false)]
    [InlineData("sorry,5/1/2031,5/3/2031,5,2", false)]
    [InlineData("sorry,13/5/2031,5/9/2031,5,2", true)]
    [InlineData("sorry,,,5,2", false)]
    [InlineData("other,5/1/2031,5/9/2031,5,2", false)]
    [InlineData("other,5/1/2031,5/9/2031,5,2|sorry,5/1/2031,5/9/2031,5,2|sorry,5/1/2031,5/9/2031,500,200", true)]
    public async Task A_gift_is_paid_from_the_servers_own_sheet_once(string rows, bool isPaid)
    {
        Publish([.. rows.Split('|').Prepend("CompensateName,StartDate,EndDate,Token,Cash")]);
        using var client = await server.Register();
        var user = client.Login.UserData;
        // The claim names more than there is.
        var claim = CompensationModel.Create("sorry", new Goods { Tokens = 9000 }, "");
        var reply = await client.Ask("ClaimCompensateReward", new { CompensateReward = claim });
        Assert.Equal(isPaid, (bool)reply["ClaimedSuccess"]!);
        Assert.False((bool)(await client.Ask("ClaimCompensateReward", new { CompensateReward = claim }))["ClaimedSuccess"]!);
        if (isPaid)
            Assert.Equal((user.goldCoin + 5, user.money + 50), ((int)reply["CurrentInAppItem"]!["Token"]!, (decimal)reply["CurrentInAppItem"]!["Cash"]!));
    }

    [Fact]
    public async Task Claims_without_the_pass_phrase_are_refused()
    {
        Publish("CompensateName,EndDate,Token", "sorry,12/31/2040,5");
        using var client = await server.Register();
        var changed = CompensationModel.Create("other", default, "");
        changed.CompensateName = "sorry";
        foreach (var claim in new[] { changed, CompensationModel.Create("sorry", default, "guessed"), new CompensationModel { CompensateName = "sorry" } })
            Assert.Contains("sealed", await client.Fail("ClaimCompensateReward", new { CompensateReward = claim }));
    }

    [Fact]
    public void Texts_are_those_of_the_language_where_there_are_some()
    {
        const string sheet = "CompensateName,Title,Title,Title_TH,Token,Cash,RestPack\r\n" +
            "a,Hello,Second,สวัสดี,5,2.5,-3\r\nb,Bye,,\r\n,Nameless,,,1\r\na,Again,,,1";
        var thai = CompensationTotalReceivedData.Parse(sheet, "TH");
        Assert.Equal([("a", "สวัสดี", 5), ("b", "Bye", 0)], thai.Select(static gift => (gift.CompensateName, gift.Title, gift.Token)));
        Assert.Equal((0, 0), (thai[0].CashMultiple, thai[0].RestPack));
        Assert.Equal("Hello", CompensationTotalReceivedData.Parse(sheet, "EN")[0].Title);
        Assert.Empty(CompensationTotalReceivedData.Parse("\"\r\n\r\n,,,\r\nx", "EN"));
    }

    private void Publish(params string[] lines)
    {
        Directory.CreateDirectory(Path.Combine(server.Folder, "Sheets"));
        File.WriteAllLines(Path.Combine(server.Folder, "Sheets", "Compensation.csv"), lines);
    }
}
