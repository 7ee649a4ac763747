/*
 * Checks the encryption of saved texts, the life of its key file, and the saving and copying of
 * records. Each test has its own temporary save folder, where the first encryption makes a key
 * file if there is none. The settings stay in static memory once read, so a test that changes the
 * file calls ResetStatics to have it read again.
 */
using System.Security.Cryptography;
using Emberway.Engine;

namespace Emberway.Tests.Foundation;

public sealed class EncryptionTests : FoundationTest
{
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    string KeyFile => Path.Combine(folder, "save.key");

    public EncryptionTests()
    {
        Game.UseSaveLocation(folder);
        CipherSettings.ResetStatics();
    }

    public override void Dispose()
    {
        base.Dispose();
        // The save location is static, so it is set back before the folder is deleted.
        Game.UseSaveLocation(null);
        Directory.Delete(folder, true);
    }

    void UseKey(string password, string salt, string iv)
    {
        File.WriteAllText(
            KeyFile,
            Json.Write(
                new CipherSettings
                {
                    PasswordHash = password,
                    SaltKey = salt,
                    VIKey = iv,
                }
            )
        );
        CipherSettings.ResetStatics();
    }

    /// <summary>
    /// The expected text stands for saves that exist already. If this fails, the format has changed
    /// and they can no longer be read, so the text must not be adapted to the code.
    /// </summary>
    [Fact]
    public void The_encryption_format_of_saves_does_not_change()
    {
        // Encrypted with openssl from the same three texts.
        UseKey("P@55w0rd!", "S4ltS4lt+", "0123456789abcdef");
        Assert.Equal("qPlpO/xGiOQXgPM1i6IS4w==", "{\"gold\":12}".EncryptString());
        Assert.Equal("{\"gold\":12}", "qPlpO/xGiOQXgPM1i6IS4w==".DecryptString());
    }

    /// <summary>
    /// Texts fill blocks of 16 bytes in UTF-8, and a full block gets no extra one: 16 bytes give 24
    /// Base64 characters, 17 need two blocks and so 44. The last text has 29 bytes, also 44.
    /// </summary>
    [Theory]
    [InlineData("", 0)]
    [InlineData("sixteen letters!", 24)]
    [InlineData("seventeen letters", 44)]
    [InlineData("Émile 勇者 готов 🗡", 44)]
    public void An_encrypted_text_is_decrypted_unchanged(string text, int length)
    {
        var encrypted = text.EncryptString();
        Assert.Equal((length, text, encrypted), (encrypted.Length, encrypted.DecryptString(), text.EncryptString()));
    }

    /// <summary>A name that was cut in the middle of an emoji can still be stored.</summary>
    [Fact]
    public void A_text_cut_within_a_character_can_be_encrypted() => Assert.Equal("Ann\ufffd", "Ann\ud83d".EncryptString().DecryptString());

    [Fact]
    public void Damaged_texts_and_other_keys_are_noticed()
    {
        var encrypted = new string('x', 100).EncryptString();
        Assert.Throws<FormatException>(() => ("?" + encrypted[1..]).DecryptString());
        // 20 bytes are not a multiple of the block size of 16.
        Assert.Throws<CryptographicException>(() => Convert.ToBase64String(new byte[20]).DecryptString());
        var bytes = Convert.FromBase64String(encrypted);
        // The flipped bit garbles its block, which then is not valid UTF-8. ThrowsAny also accepts
        // types derived from ArgumentException, such as DecoderFallbackException.
        bytes[40] ^= 1;
        Assert.ThrowsAny<ArgumentException>(() => Convert.ToBase64String(bytes).DecryptString());
        UseKey("P@55w0rd!", "S4ltS4lt+", "0123456789abcdef");
        Assert.ThrowsAny<ArgumentException>(() => encrypted.DecryptString());
    }

    [Fact]
    public void The_encryption_key_is_random_private_and_never_replaced_beside_a_save()
    {
        var encrypted = "text".EncryptString();
        var key = File.ReadAllText(KeyFile);
        if (!OperatingSystem.IsWindows())
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(KeyFile));
        File.WriteAllText(KeyFile, key[..20]);
        CipherSettings.ResetStatics();
        // The cut key is restored from a copy, and the file gets its full text back.
        Assert.Equal("text", encrypted.DecryptString());
        Assert.Equal(key, File.ReadAllText(KeyFile));

        File.WriteAllText(Path.Combine(folder, "save.dat"), encrypted);
        // ToArray finishes the listing before its files are deleted. The key file itself is among
        // them.
        foreach (var copy in SafeFile.Copies(KeyFile).ToArray())
            File.Delete(copy);
        CipherSettings.ResetStatics();
        // A new key could not read the save beside it, so both directions throw and no key file is
        // written.
        Assert.ThrowsAny<IOException>(() => encrypted.DecryptString());
        Assert.ThrowsAny<IOException>(() => "text".EncryptString());
        Assert.False(File.Exists(KeyFile));

        File.Delete(Path.Combine(folder, "save.dat"));
        Assert.NotEqual(encrypted, "text".EncryptString());
    }

    [Fact]
    public void A_key_with_the_line_ends_of_another_system_is_not_replaced()
    {
        _ = "text".EncryptString();
        var moved = File.ReadAllText(KeyFile).Replace("\n", "\r\n");
        File.WriteAllText(KeyFile, moved);
        CipherSettings.ResetStatics();
        _ = "text".EncryptString();
        Assert.Equal(moved, File.ReadAllText(KeyFile));
    }

    public sealed class Note
    {
        public string text = "";
        public int[] numbers = [];
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void XML_records_survive_saving_with_and_without_encryption(bool encrypted)
    {
        var path = Path.Combine(folder, "note.xml");
        // A missing file gives a new record with its default values, not null.
        Assert.Equal("", Utils.XML.LoadXMLAs<Note>(path, encrypted)!.text);
        Utils.XML.SaveXMLAs(new Note { text = "Schöne <Grüße>", numbers = [1, 2] }, path, encrypted);
        Assert.Equal(!encrypted, File.ReadAllText(path).Contains("<Note"));
        for (var reads = 0; reads < 2; reads++)
            Assert.Equal(("Schöne <Grüße>", 2), (Utils.XML.LoadXMLAs<Note>(path, encrypted)!.text, Utils.XML.LoadXMLAs<Note>(path, encrypted)!.numbers[1]));
        // A file that holds a record of another type gives null.
        Assert.Null(Utils.XML.LoadXMLAs<EncryptionTests.Other>(path, encrypted));
    }

    public sealed class Other;

    [Fact]
    public void A_copied_record_shares_nothing_with_the_first()
    {
        var flash = new OrvSprite.HighlightArgs
        {
            color = Color.Red,
            time = 2,
            curve = Curve.Linear(),
        };
        var copy = Utils.Objects.DeepCopyViaJson(flash);
        // If the copy shared the curve, this change to its first key would reach the copy too.
        flash.curve.Keys[0] = default;
        Assert.Equal((Color.Red, 2, 0.5f), (copy.color, copy.time, copy.curve!.Evaluate(0.5f)));
    }
}
