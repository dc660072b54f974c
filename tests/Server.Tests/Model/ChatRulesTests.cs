using Quendrix.Model.Chat;

namespace Quendrix.Server.Tests.Model;

public class ChatRulesTests
{
    [Theory]
    [InlineData("Well played!\n\nSee you tomorrow", null)]
    [InlineData("เก่งมาก", null)]
    [InlineData(" \n ", "chat_refused_empty")]
    [InlineData("\u200B\u3164\u2800\u2060", "chat_refused_empty")]
    [InlineData("Hi\n\n\n\n\n\n\n\n\n\nthere", "chat_refused_lines")]
    [InlineData("Hi\u2028\u2028\u2028\u2028\r\n\r\n\u0085\u0085\f\fthere", "chat_refused_lines")]
    [InlineData("ก้้้้้", "chat_refused_accents")]
    public void Nobody_pushes_others_away_with_nothing(string text, string? reason) => Assert.Equal(reason, ChatRules.WhyNot(text));
}
