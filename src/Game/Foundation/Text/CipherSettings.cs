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
    const string Replaced = "replaced";
    const int Rounds = 1000;
    const int KeyBytes = 32;
    const string Letters = "ABCDEFGHJKLMNPQRSTUVWXYZabcdefghijkmnopqrstuvwxyz23456789!#$%&*+-=?@";

    static CipherSettings? current;

    public string PasswordHash = "";
    public string SaltKey = "";
    public string VIKey = "";

    /// <exception cref="IOException">There are saves, but no settings that could read them.</exception>
    public static CipherSettings Current => current ??= Stored(Choose());

    /// <summary>The next access reads the file again.</summary>
    [StaticReset]
    public static void ResetStatics() => current = null;

    byte[]? key;

    /// <summary>Derived from the settings, which is slow; always the same.</summary>
    public byte[] Key => key ??= Rfc2898DeriveBytes.Pbkdf2(PasswordHash, Encoding.ASCII.GetBytes(SaltKey), Rounds, HashAlgorithmName.SHA1, KeyBytes);

    static string FilePath => Path.Combine(Game.GetSaveLocation(), FileName);

    bool IsComplete =>
        PasswordHash.Length == 9 && SaltKey.Length == 9 && VIKey.Length == 16 && (PasswordHash + SaltKey + VIKey).All(letter => letter is > ' ' and <= '~');

    /// <summary>
    /// The settings that open the player's save: those beside it, or others that are still there. The file beside it may be lost, or belong to another
    /// player's save.
    /// </summary>
    static CipherSettings Choose()
    {
        var save = Game.GetSaveFileLocation();
        var needed = false;
        foreach (var copy in SafeFile.Copies(save).Concat(SafeFile.RunningCopies(save)))
        {
            var text = SafeFile.Read(copy);
            if (Known().FirstOrDefault(text.IsEncryptedWith) is { } found)
                return found;
            needed |= text.IsEncrypted();
        }
        if (needed)
            throw new FileNotFoundException($"{FileName} is missing, damaged or another player's, and {save} can't be read without it", FilePath);
        return Known().FirstOrDefault() ?? MakeNew();
    }

    /// <summary>A start with a full disk goes on without the file: the settings came from another one, or there is nothing to read yet.</summary>
    static CipherSettings Stored(CipherSettings settings)
    {
        try
        {
            settings.KeepIn(Game.GetSaveLocation());
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"Can't write {FilePath}: {error.Message}");
        }
        return settings;
    }

    /// <summary>A player who has lost the local files can still read the copy in the cloud, which has its own file.</summary>
    static IEnumerable<CipherSettings> Known()
    {
        var cloud = Path.Combine(CloudFolder.Location, FileName);
        return SafeFile.Copies(FilePath).Concat(SafeFile.Copies(cloud)).Concat(SafeFile.Kept(FilePath, Replaced)).Select(ReadFrom).OfType<CipherSettings>();
    }

    static CipherSettings? ReadFrom(string path)
    {
        try
        {
            if (Json.Read<CipherSettings>(SafeFile.Read(path), path) is { IsComplete: true } settings)
                return settings;
            Log.Error($"{path} is incomplete");
        }
        catch (ContentException error)
        {
            Log.Error($"{path} can't be read: {error.Message}");
        }
        return null;
    }

    static CipherSettings MakeNew() =>
        new()
        {
            PasswordHash = RandomText(9),
            SaltKey = RandomText(9),
            VIKey = RandomText(16),
        };

    /// <summary>The folder can vanish while the game runs. A save that is written anew is worth nothing without its key.</summary>
    public void KeepBesideSaves()
    {
        if (!File.Exists(FilePath))
            KeepIn(Game.GetSaveLocation());
    }

    /// <summary>Copies the settings beside a copy of the save. Other settings in the folder are kept.</summary>
    public void KeepIn(string folder)
    {
        var (path, text) = (Path.Combine(folder, FileName), Json.Write(this, true));
        // The file may come from a system with other line ends.
        if (File.Exists(path) && SafeFile.Read(path).ReplaceLineEndings() == text)
            return;
        if (File.Exists(path))
            SafeFile.Keep(path, Replaced);
        SafeFile.Write(path, text);
        // The second write keeps the first file as the last good copy.
        SafeFile.Write(path, text);
    }

    static string RandomText(int length) => RandomNumberGenerator.GetString(Letters, length);
}
