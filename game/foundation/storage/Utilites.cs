using System.Security.Cryptography;
using System.Text;

namespace Core;

/// <summary>The cipher of the event files: AES-128 in CBC mode with a key made from a text, written in Base64.</summary>
public static class Utilites
{
    const int KeySize = 16;
    const int Iterations = 1000;

    /// <summary>Both are part of the file format: a file can only be read with the values it was written with.</summary>
    static readonly byte[] Salt = "quorra's garden!"u8.ToArray();
    static readonly byte[] Vector = "bizzle's gloves!"u8.ToArray();

    public static string Encrypt(string value, string key)
    {
        using var cipher = Cipher(key);
        return Convert.ToBase64String(cipher.EncryptCbc(Encoding.UTF8.GetBytes(value), Vector));
    }

    /// <summary>Null and a line in the log when the text is damaged or was written with another key.</summary>
    public static string? Decrypt(string value, string key)
    {
        try
        {
            using var cipher = Cipher(key);
            return Encoding.UTF8.GetString(cipher.DecryptCbc(Convert.FromBase64String(value), Vector)).TrimStart('\uFEFF');
        }
        catch (Exception exception) when (exception is CryptographicException or FormatException)
        {
            Log.Error($"An enciphered text can't be read: {exception.Message}");
            return null;
        }
    }

    static Aes Cipher(string key)
    {
        var cipher = Aes.Create();
        cipher.Key = Rfc2898DeriveBytes.Pbkdf2(Encoding.UTF8.GetBytes(key), Salt, Iterations, HashAlgorithmName.SHA1, KeySize);
        return cipher;
    }
}
