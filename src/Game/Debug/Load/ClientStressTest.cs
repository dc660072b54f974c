using System.Diagnostics;
using System.Net.WebSockets;

namespace Quendrix.Game.Debug.Load;

/// <summary>Simulated managers who play, talk, shout, or come and go. Each test tells in a few lines how the server stood it.</summary>
internal sealed class ClientStressTest(StressTarget target, TimeSpan timeDuration)
{
    private const int Shouts = 200;
    private const int Visit = 10;
    private const int Sharers = 3;
    private const int ImportantEach = 10;
    private const string ImportantMessage = $"重要なお知らせ – {StressTestChat.ImportantMark}: ज़रूरी ख़बर, ข่าวสำคัญ!";

    private static readonly TimeSpan sendMessageTimeInterval = TimeSpan.FromSeconds(0.05);
    private static readonly TimeSpan userSendMessageWaitTimeInterval = TimeSpan.FromSeconds(0.3);

    /// <summary>What a game asks for as its manager goes from page to page.</summary>
    private static readonly string[] pages = ["GetLeagueData", "GetManagerLevelContent", "GetChatTicket", "GetManagerLevelInfo"];

    /// <summary>Letters of one to four bytes, and marks that stand above others.</summary>
    private static readonly string[] testMessages =
    [
        "안녕하세요! 오늘 경기 정말 재미있었어요 – annyeong, good game, everybody!",
        "आज का मैच बहुत अच्छा था। अगली बार हम जीतेंगे!",
        "สุดยอดดดดดดดดด! วันนี้เราชนะแล้ววววววววววววววว",
        "WHAT A CATCH! DID YOU SEE THAT? WHAT A CATTTTTTTTTTTTTTTTTTTTTTTTCH!",
        "ナイスバッティング! (naisu battingu) 次の試合も頑張ろう!",
        "Wer steht morgen im Tor? Ach so, Kricket hat keins. Schöne Grüße aus Köln!",
    ];

    /// <summary>Each manager has several questions under way, as when he opens pages faster than they come.</summary>
    public Task<string> Play(int userCount) => Together(userCount, async users =>
    {
        var (answers, failures, watch) = (new Timings(), 0, Stopwatch.StartNew());
        await Task.WhenAll(users.SelectMany(user => pages.Select(async page =>
        {
            while (watch.Elapsed < timeDuration)
            {
                var since = Stopwatch.GetTimestamp();
                if ((await user.Try(page)).Value<bool>("IsSuccess")) answers.AddSince(since);
                else Interlocked.Increment(ref failures);
            }
        })));
        return $"{answers.Count / watch.Elapsed.TotalSeconds:N0} answers a second to {userCount} managers, {failures} refused\n{answers.Describe()}";
    });

    /// <summary>Everybody says something three times a second, and everybody hears it. One has news in between that nobody may miss.</summary>
    public Task<string> Talk(int userCount) => Together(userCount, async users =>
    {
        var chats = await Task.WhenAll(users.Select(static user => user.EnterChat()));
        var (important, watch) = (0, Stopwatch.StartNew());
        await Task.WhenAll(chats.Select(async (chat, number) =>
        {
            for (var i = number; watch.Elapsed < timeDuration; i++)
            {
                var isImportant = number == 0 && i % ImportantEach == 0;
                if (!await chat.Say(isImportant ? ImportantMessage : testMessages[i % testMessages.Length])) break;
                if (isImportant) important++;
                await Task.Delay(userSendMessageWaitTimeInterval);
            }
        }));
        await Settle(chats);
        var arrived = Timings.Of(chats.Select(static chat => chat.Arrived));
        var (heard, refused) = (chats.Sum(static chat => chat.Heard), chats.Sum(static chat => chat.Refused));
        var report = $"""
            {userCount} managers have said {arrived.Count} things and heard {heard:N0}; {refused} were refused
            {arrived.Describe()}
            {chats.Sum(static chat => chat.HeardImportant)} of {important * (userCount - 1)} copies of important news came through
            {chats.Count(static chat => chat.IsCut)} have lost their connection
            """;
        foreach (var chat in chats) chat.Dispose();
        return report;
    });

    /// <summary>Several log in over one connection and speak there. The server may know the first of them alone.</summary>
    public Task<string> ShareConnection() => Together(Sharers, async users =>
    {
        using var chat = await users[0].EnterChat();
        foreach (var user in users.Skip(1)) await chat.LogIn(user.ClubGuid);
        foreach (var user in users) await chat.Say($"This is a test message by {user.ClubGuid}", user.ClubGuid);
        await Settle([chat]);
        return $"{chat.LoginCount} of {Sharers} logins were answered; {chat.Arrived.Count} could speak, {chat.Refused} were refused";
    });

    /// <summary>One who shouts twenty times a second. The server has to put up with it, but nobody else has.</summary>
    public Task<string> Shout() => Together(1, async users =>
    {
        using var chat = await users[0].EnterChat();
        var said = 0;
        for (; said < Shouts && await chat.Say($"This is message {said + 1}"); said++) await Task.Delay(sendMessageTimeInterval);
        await Settle([chat]);
        var end = chat.IsCut ? ", and then the server cut him off" : "";
        return $"{said} said, {chat.Arrived.Count} arrived, {chat.Refused} refused{end}\n{chat.Arrived.Describe()}";
    });

    /// <summary>One who comes, says a few things and is gone, again and again.</summary>
    public Task<string> ComeAndGo() => Together(1, async users =>
    {
        var (visits, arrived, isCut, watch) = (0, 0, false, Stopwatch.StartNew());
        for (; watch.Elapsed < timeDuration && !isCut; visits++)
        {
            try
            {
                using var chat = await users[0].EnterChat();
                for (var i = 0; i < Visit; i++) await chat.Say(testMessages[i % testMessages.Length]);
                await Settle([chat]);
                (arrived, isCut) = (arrived + chat.Arrived.Count, chat.IsCut);
            }
            catch (WebSocketException)
            {
                isCut = true;
            }
        }
        var end = isCut ? ", and then the server cut him off" : "";
        return $"{visits} visits in {watch.Elapsed.TotalSeconds:0} seconds; {arrived} of {visits * Visit} messages arrived{end}";
    });

    private async Task<string> Together(int userCount, Func<StressTestUser[], Task<string>> test)
    {
        var users = new List<StressTestUser>();
        try
        {
            // One after the other: in a new world the server has to invent each of them first.
            while (users.Count < userCount) users.Add(await StressTestUser.LogIn(target));
            return await test([.. users]);
        }
        finally
        {
            foreach (var user in users) await user.DisposeAsync();
        }
    }

    /// <summary>What is on its way arrives.</summary>
    private static async Task Settle(IReadOnlyCollection<StressTestChat> chats)
    {
        var watch = Stopwatch.StartNew();
        while (chats.Any(static chat => chat.Unanswered > 0 && !chat.IsCut) && watch.Elapsed < TimeSpan.FromSeconds(5))
            await Task.Delay(20);
    }
}
