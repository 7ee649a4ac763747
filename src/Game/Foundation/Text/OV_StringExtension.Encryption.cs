using System.Security.Cryptography;
using System.Text;

namespace Emberway;

/// <summary>
/// Saves as text that no editor opens by accident: AES-256-CBC, padded with zeros, in Base64. Existing saves depend on every
/// detail of it. Who holds the save and its key file can read it anywhere.
/// </summary>
public static partial class OV_StringExtension
{
    /// <summary>Bytes that are no text mean a damaged file or another key; they must not pass as odd letters.</summary>
    static readonly UTF8Encoding strictText = new(false, true);

    public static string EncryptString(this string plainText)
    {
        var settings = CipherSettings.Current;
        using var aes = MakeCipher(settings);
        return Convert.ToBase64String(aes.EncryptCbc(strictText.GetBytes(plainText), Encoding.ASCII.GetBytes(settings.VIKey), PaddingMode.Zeros));
    }

    /// <summary>Fails when the text was damaged or made with other settings.</summary>
    public static string DecryptString(this string encryptedText)
    {
        var settings = CipherSettings.Current;
        using var aes = MakeCipher(settings);
        var bytes = aes.DecryptCbc(Convert.FromBase64String(encryptedText), Encoding.ASCII.GetBytes(settings.VIKey), PaddingMode.None);
        return strictText.GetString(bytes).TrimEnd('\0');
    }

    static Aes MakeCipher(CipherSettings settings)
    {
        var aes = Aes.Create();
        aes.Key = settings.Key;
        return aes;
    }
}
