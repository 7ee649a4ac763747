using System.Buffers;
using System.Buffers.Text;
using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Emberway;

/// <summary>Extensions for strings.</summary>
public static class OV_StringExtension
{
    /// <summary>The start of Unix time.</summary>
    public static readonly DateTime EpochTime = DateTime.UnixEpoch;

    /// <summary>Reads "rrggbb".</summary>
    public static Color HexToRGB(this string hex) => Color.FromBytes(HexByte(hex, 0), HexByte(hex, 2), HexByte(hex, 4));

    /// <summary>Reads "rrggbbaa".</summary>
    public static Color HexToRGBA(this string hex) => Color.FromBytes(HexByte(hex, 0), HexByte(hex, 2), HexByte(hex, 4), HexByte(hex, 6));

    static byte HexByte(string hex, int at) => byte.Parse(hex.AsSpan(at, 2), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture);

    public static bool VersionGreaterEqual(this string vs1, string vs2) => CompareVersions(vs1, vs2) >= 0;

    public static bool VersionGreater(this string vs1, string vs2) => CompareVersions(vs1, vs2) > 0;

    /// <summary>Null when one of the texts is no version; all comparisons are then false.</summary>
    static int? CompareVersions(string first, string second)
    {
        try
        {
            return Version.Parse(first).CompareTo(Version.Parse(second));
        }
        catch (Exception error) when (error is ArgumentException or FormatException or OverflowException)
        {
            Log.Error(error.Message);
            return null;
        }
    }

    public static DateTime UnixTimeSecondsToDateTime(this string text) => EpochTime.AddSeconds(double.Parse(text, CultureInfo.InvariantCulture));

    public static DateTime UnixTimeMilliSecondsToDateTime(this string text) => EpochTime.AddMilliseconds(double.Parse(text, CultureInfo.InvariantCulture));

    /// <summary>The earliest possible date when the text is no date.</summary>
    public static DateTime ToDateTime(this string text) => DateTime.TryParse(text, CultureInfo.InvariantCulture, out var date) ? date : DateTime.MinValue;

    public static string ReplaceLastOccurrence(this string source, string find, string replace)
    {
        var at = source.LastIndexOf(find, StringComparison.Ordinal);
        return source.Remove(at, find.Length).Insert(at, replace);
    }

    public static char Last(this string input) => input[^1];

    /// <summary>Removes underscores and capitalises the next letter: "max_hp" becomes "maxHp".</summary>
    public static string ToTitleCase(this string input)
    {
        var title = new System.Text.StringBuilder(input.Length);
        for (var i = 0; i < input.Length; i++)
        {
            if (input[i] == '_' && i + 1 < input.Length)
                title.Append(char.ToUpperInvariant(input[++i]));
            else
                title.Append(input[i]);
        }
        return title.ToString();
    }

    public static bool IsNullOrEmpty([NotNullWhen(false)] this string? value) => string.IsNullOrEmpty(value);

    public static bool IsPostfix(this string input, string postfix)
    {
        ArgumentNullException.ThrowIfNull(input);
        ArgumentNullException.ThrowIfNull(postfix);
        return input.EndsWith(postfix, StringComparison.Ordinal);
    }

    public static bool IsPrefix(this string input, string prefix)
    {
        ArgumentNullException.ThrowIfNull(input);
        ArgumentNullException.ThrowIfNull(prefix);
        return input.StartsWith(prefix, StringComparison.Ordinal);
    }

    public static object ToEnum(this string text, Type enumType) => Enum.Parse(enumType, text);

    public static T ToEnum<T>(this string text)
        where T : struct, Enum => Enum.Parse<T>(text);

    public static object ParseEnum(string value, Type enumType) => value.ToEnum(enumType);

    public static T ParseEnum<T>(string value)
        where T : struct, Enum => value.ToEnum<T>();

    /// <summary>The index of the n-th occurrence of the character, counted from 1; -1 when there is none.</summary>
    public static int IndexOfNth(this string str, char c, int n)
    {
        var at = -1;
        for (var found = 0; found < n; found++)
        {
            at = str.IndexOf(c, at + 1);
            if (at < 0)
                return -1;
        }
        return at;
    }

    /// <summary>Cuts the string off at the last occurrence of the text.</summary>
    public static string RemoveLastOccurance(this string s, string what) => s.LastIndexOf(what, StringComparison.Ordinal) is >= 0 and var at ? s[..at] : s;

    public static string RemoveExtension(this string value) => value.RemoveLastOccurance(".");

    public static string Formatted(this string input, params object[] arguments) => arguments.Length == 0 ? input : string.Format(input, arguments);

    /// <summary>A hidden name that shows more letters as progress grows from 0 to 1.</summary>
    public static string UnlockStringBasedOnProgress(this string text, float progress)
    {
        if (progress >= 0.75f)
            return text;
        return string.Create(text.Length, (text, progress), static (shown, from) =>
        {
            for (var i = 0; i < shown.Length; i++)
                shown[i] = from.text[i] == ' ' || IsRevealed(i, from.progress) ? from.text[i] : '-';
        });
    }

    static bool IsRevealed(int i, float progress) =>
        progress > 0 && i % 4 == 0
        || progress > 0.11f && (i % 7 == 0 || i % 11 == 0)
        || progress > 0.21f && i % 5 == 0
        || progress > 0.31f && i % 3 == 0
        || progress > 0.41f && i % 6 == 0
        || progress > 0.51f && i % 8 == 0
        || progress > 0.61f && i % 2 == 0;

    // Encrypts saves as text: AES-256-CBC, padded with zeros, in Base64. Existing saves depend on every detail. Whoever has the save and its key file
    // can read it anywhere.

    const int BlockSize = 16;

    /// <summary>Invalid UTF-8 means a damaged file or another key, so it throws instead of producing wrong characters.</summary>
    static readonly UTF8Encoding strictText = new(encoderShouldEmitUTF8Identifier: false, throwOnInvalidBytes: true);

    public static string EncryptString(this string plainText)
    {
        var encrypted = new ArrayBufferWriter<byte>();
        Encrypt(Encoding.UTF8.GetBytes(plainText), encrypted);
        return Encoding.ASCII.GetString(encrypted.WrittenSpan);
    }

    /// <summary>The same for a UTF-8 string.</summary>
    public static void Encrypt(ReadOnlySpan<byte> plainText, ArrayBufferWriter<byte> result)
    {
        var settings = CipherSettings.Current;
        using var aes = MakeCipher(settings);
        var length = aes.GetCiphertextLengthCbc(plainText.Length, PaddingMode.Zeros);
        var space = result.GetSpan(Base64.GetMaxEncodedToUtf8Length(length));
        aes.EncryptCbc(plainText, Encoding.ASCII.GetBytes(settings.VIKey), space, PaddingMode.Zeros);
        Base64.EncodeToUtf8InPlace(space, length, out var written);
        result.Advance(written);
    }

    /// <summary>Throws when the text is damaged or was encrypted with other settings.</summary>
    public static string DecryptString(this string encryptedText)
    {
        var settings = CipherSettings.Current;
        using var aes = MakeCipher(settings);
        var bytes = aes.DecryptCbc(Convert.FromBase64String(encryptedText), Encoding.ASCII.GetBytes(settings.VIKey), PaddingMode.None);
        return strictText.GetString(bytes).TrimEnd('\0');
    }

    /// <summary>False for files that were cut off or overwritten; true also when nobody knows the settings.</summary>
    public static bool IsEncrypted(this string text) => FirstBlock(text) is not null;

    /// <summary>Every record begins with a brace and a quotation mark. Other settings turn these into anything else.</summary>
    public static bool IsEncryptedWith(this string text, CipherSettings settings)
    {
        if (FirstBlock(text) is not { } block)
            return false;
        using var aes = MakeCipher(settings);
        return aes.DecryptCbc(block, Encoding.ASCII.GetBytes(settings.VIKey), PaddingMode.None).AsSpan().StartsWith("{\""u8);
    }

    static byte[]? FirstBlock(string text)
    {
        var bytes = new byte[text.Length];
        return Convert.TryFromBase64String(text, bytes, out var length) && length > 0 && length % BlockSize == 0 ? bytes[..BlockSize] : null;
    }

    static Aes MakeCipher(CipherSettings settings)
    {
        var aes = Aes.Create();
        aes.Key = settings.Key;
        return aes;
    }
}
