using Quendrix.Engine.Text;
using Quendrix.Game.Tests.Ui;

namespace Quendrix.Game.Tests.Core;

public sealed class WholeWordsTests
{
    [Theory]
    [InlineData("ที่นี่")]
    [InlineData("สปอนเซอร์")]
    [InlineData("คีปเปอร์")]
    [InlineData("ผู้ชนะ")]
    [InlineData("คริกเก็ต")]
    [InlineData("สติกเกอร์")]
    [InlineData("เพลย์ออฟ")]
    [InlineData("ซูเปอร์สตาร์")]
    [InlineData("สปา")]
    [InlineData("พอยต์")]
    [InlineData("มากขึ้น")]
    [InlineData("การรับลูก")]
    [InlineData("จากนั้น")]
    public void Thai_words_that_dictionaries_take_apart_stay_whole(string word)
    {
        using var window = new UiWindow();
        Assert.False(new Label { Text = word }.HasSeveralWords);
        Assert.True(new Label { Text = $"เลือก{word}" }.HasSeveralWords);
    }
}
