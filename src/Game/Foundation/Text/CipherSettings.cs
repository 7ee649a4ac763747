using System.Security.Cryptography;
using System.Text;

namespace Emberway;

/// <summary>
/// The encryption settings for this player's saves: random texts that are created at the first start and stored beside the save. Copy the file
/// together with the save to read it on another machine.
/// </summary>
public sealed class CipherSettings
{
    const string FileName = "save.key";
    const int Rounds = 1000;
    const int KeyBytes = 32;
    const string Letters = "ABCDEFGHJKLMNPQRSTUVWXYZabcdefghijkmnopqrstuvwxyz23456789!#$%&*+-=?@";

    static CipherSettings? current;

    public string PasswordHash = "";
    public string SaltKey = "";
    public string VIKey = "";

    /// <exception cref="IOException">There are saves, but no settings that could read them.</exception>
    public static CipherSettings Current => current ??= Read() ?? MakeNew();

    /// <summary>The next access reads the file again.</summary>
    [StaticReset]
    public static void ResetStatics() => current = null;

    byte[]? key;

    /// <summary>Derived from the settings, which is slow; always the same.</summary>
    public byte[] Key => key ??= Rfc2898DeriveBytes.Pbkdf2(PasswordHash, Encoding.ASCII.GetBytes(SaltKey), Rounds, HashAlgorithmName.SHA1, KeyBytes);

    static string FilePath => Path.Combine(Game.GetSaveLocation(), FileName);

    bool IsComplete =>
        PasswordHash.Length == 9 && SaltKey.Length == 9 && VIKey.Length == 16 && (PasswordHash + SaltKey + VIKey).All(letter => letter is > ' ' and <= '~');

    static CipherSettings? Read() => ReadFrom(FilePath);

    static CipherSettings? ReadFrom(string path)
    {
        foreach (var copy in SafeFile.Copies(path))
        {
            try
            {
                if (Json.Read<CipherSettings>(SafeFile.Read(copy), copy) is { IsComplete: true } settings)
                {
                    if (copy != path)
                        SafeFile.PutInPlace(copy, path);
                    return settings;
                }
                Log.Error($"{copy} is incomplete");
            }
            catch (ContentException error)
            {
                Log.Error($"{copy} can't be read", error);
            }
        }
        return null;
    }

    /// <summary>New settings make all older saves unreadable.</summary>
    static CipherSettings MakeNew()
    {
        foreach (var file in (string[])["save.dat", "notifications.dat"])
        {
            if (SafeFile.Copies(Path.Combine(Game.GetSaveLocation(), file)).Any())
                throw new IOException($"{FileName} is missing or damaged, and {file} can't be read without it");
        }
        if (File.Exists(FilePath))
            SafeFile.SetAside(FilePath);
        // A player who has lost the local files can still read the copy in the cloud.
        var made = ReadFrom(Path.Combine(CloudFolder.Location, FileName))
            ?? new CipherSettings
            {
                PasswordHash = RandomText(9),
                SaltKey = RandomText(9),
                VIKey = RandomText(16),
            };
        var text = Json.Write(made, true);
        SafeFile.Write(FilePath, text);
        // The second write keeps the first file as the last good copy.
        SafeFile.Write(FilePath, text);
        return made;
    }

    /// <summary>Copies the settings beside a copy of the save. Other settings in the folder are kept.</summary>
    public void KeepIn(string folder)
    {
        var (path, text) = (Path.Combine(folder, FileName), Json.Write(this, true));
        if (File.Exists(path) && SafeFile.Read(path) == text)
            return;
        if (File.Exists(path))
            SafeFile.Keep(path, "replaced");
        SafeFile.Write(path, text);
    }

    static string RandomText(int length) => RandomNumberGenerator.GetString(Letters, length);
}
