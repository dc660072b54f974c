using System.Security.Cryptography;
using System.Text;

namespace Quendrix.Model.Strings;

/// <summary>Encrypts short texts with a pass phrase that game and server share by their configuration.</summary>
public static class StringCipherHelper
{
    private const int SaltSize = 32;
    private const int NonceSize = 12;
    private const int TagSize = 16;
    private const int KeySize = 32;
    private const int Iterations = 100_000;

    /// <returns>Salt, nonce, tag and cipher text in Base64; another text at each call.</returns>
    public static string Encrypt(string plainText, string passPhrase)
    {
        var plain = Encoding.UTF8.GetBytes(plainText);
        var sealedText = new byte[SaltSize + NonceSize + TagSize + plain.Length];
        var (salt, nonce, tag, cipher) = Split(sealedText);
        RandomNumberGenerator.Fill(salt.Span);
        RandomNumberGenerator.Fill(nonce.Span);
        using var aes = CreateCipher(passPhrase, salt);
        aes.Encrypt(nonce.Span, plain, cipher.Span, tag.Span);
        return Convert.ToBase64String(sealedText);
    }

    /// <summary>Fails for a text that was changed or encrypted with another pass phrase.</summary>
    public static string Decrypt(string cipherText, string passPhrase)
    {
        var (salt, nonce, tag, cipher) = Split(Convert.FromBase64String(cipherText));
        var plain = new byte[cipher.Length];
        using var aes = CreateCipher(passPhrase, salt);
        aes.Decrypt(nonce.Span, cipher.Span, tag.Span, plain);
        return Encoding.UTF8.GetString(plain);
    }

    private static (Memory<byte> Salt, Memory<byte> Nonce, Memory<byte> Tag, Memory<byte> Cipher) Split(Memory<byte> text) =>
        (text[..SaltSize], text.Slice(SaltSize, NonceSize), text.Slice(SaltSize + NonceSize, TagSize),
            text[(SaltSize + NonceSize + TagSize)..]);

    private static AesGcm CreateCipher(string passPhrase, Memory<byte> salt) =>
        new(Rfc2898DeriveBytes.Pbkdf2(passPhrase, salt.Span, Iterations, HashAlgorithmName.SHA256, KeySize), TagSize);
}
