using System.Security.Cryptography;
using Quendrix.Model.Strings;

namespace Quendrix.Game.Tests.Core;

public class StringCipherHelperTests
{
    [Fact]
    public void Only_the_same_pass_phrase_opens_an_unchanged_text()
    {
        const string text = "abcToken5Cash0 ที่";
        var cipher = StringCipherHelper.Encrypt(text, "phrase");

        Assert.NotEqual(cipher, StringCipherHelper.Encrypt(text, "phrase"));
        Assert.Equal(text, StringCipherHelper.Decrypt(cipher, "phrase"));
        Assert.ThrowsAny<CryptographicException>(() => StringCipherHelper.Decrypt(cipher, "Phrase"));

        var changed = Convert.FromBase64String(cipher);
        changed[^1] ^= 1;
        Assert.ThrowsAny<CryptographicException>(() => StringCipherHelper.Decrypt(Convert.ToBase64String(changed), "phrase"));
    }
}
