using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Engine;

public sealed class AssetTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("emberway-").FullName;

    public AssetTests()
    {
        EngineAssets.Register();
        Resources.AddRoot(folder);
    }

    public void Dispose()
    {
        EngineState.Reset();
        Directory.Delete(folder, true);
    }

    void Write(string name, string text) => File.WriteAllText(Path.Combine(folder, name), text);

    void WritePicture(string name, int width, int height)
    {
        var pixels = new Pixels(width, height);
        for (var i = 0; i < pixels.Data.Length; i++)
            pixels.Data[i] = (byte)(i * 7);
        Png.Write(Path.Combine(folder, name), pixels);
    }

    [Fact]
    public void Sprites_are_found_by_name_and_index_and_are_written_back_as_paths()
    {
        WritePicture("goblin.png", 32, 16);
        Write(
            "goblin.json",
            """{ "frame": [48, 40], "pivot": [24, 36], "sprites": [ { "n": "walk_0", "r": [0, 0, 20, 16], "t": [14, 20] }, { "n": "icon", "r": [20, 0, 8, 8], "s": [8, 8], "p": [4, 4], "b": [1, 2, 3, 4] } ] }"""
        );

        var set = Resources.Load<SpriteSet>("goblin")!;
        var walk = Resources.Load<Sprite>("goblin#walk_0")!;
        Assert.Same(set.Sprites[0], walk);
        Assert.Same(walk, Resources.Load<Sprite>("goblin"));
        Assert.Equal((new Vector2(48, 40), new Vector2(24, 36), new Vector2(14, 20)), (walk.Size, walk.Pivot, walk.Trim));
        Assert.Equal((new Vector2(8, 8), new Vector2(4, 4), new Vector4(1, 2, 3, 4)), (set.Sprites[1].Size, set.Sprites[1].Pivot, set.Sprites[1].Border));
        Assert.Equal("{\"sprite\":\"goblin#icon\"}", Json.Write(new Badge { sprite = set.Sprites[1] }));
        Assert.Null(Resources.Load<Sprite>("goblin#run_0"));
        Assert.Null(Resources.Load<SpriteSet>("nowhere"));
    }

    sealed class Badge
    {
        public Sprite? sprite;
    }

    [Theory]
    [InlineData("""{ "sprites": [ { "n": "a", "r": [30, 0, 8, 8] } ] }""", "\"a\"")]
    [InlineData("""{ "indexed": true, "sprites": [] }""", "colours")]
    [InlineData("""{ "palette": "Palettes/none", "sprites": [] }""", "Palettes/none")]
    [InlineData("{ \"sprites\": [\n oops ] }", "line 2")]
    public void An_invalid_sprite_sheet_is_reported_with_its_file_and_reason(string json, string reason)
    {
        WritePicture("bad.png", 32, 16);
        Write("bad.json", json);
        var error = Assert.Throws<ContentException>(() => Resources.Load<SpriteSet>("bad"));
        Assert.Contains("bad.json", error.Message);
        Assert.Contains(reason, error.Message);
    }

    [Fact]
    public void PNG_files_keep_their_pixels_and_damaged_ones_are_rejected()
    {
        WritePicture("plain.png", 5, 3);
        var texture = Resources.Load<Texture>("plain")!;
        Assert.Equal((5, 3, false), (texture.Width, texture.Height, texture.Indexed));
        Assert.Equal(Enumerable.Range(0, 60).Select(i => (byte)(i * 7)), texture.Pixels.Data);

        var file = Path.Combine(folder, "plain.png");
        var whole = File.ReadAllBytes(file);
        byte[] endlessChunk = [.. whole[..33], 127, 255, 255, 255, .. "tEXt"u8, .. whole[41..]];
        foreach (var damaged in new[] { whole[..50], endlessChunk })
        {
            File.WriteAllBytes(file, damaged);
            texture.DropPixels();
            Assert.Contains("plain.png", Assert.Throws<ContentException>(() => texture.Pixels).Message);
        }
    }

    /// <summary>Picture rows as other programs store them, one with each filter.</summary>
    [Fact]
    public void PNG_files_with_every_row_filter_are_read()
    {
        const string picture = "iVBORw0KGgoAAAANSUhEUgAAAAMAAAAFCAAAAAClGgl+AAAAHElEQVR4nGPgEpFj5OXgY2Jk+cccfO49C+NBGwAdFwR7TIJO+wAAAABJRU5ErkJggg==";
        File.WriteAllBytes(Path.Combine(folder, "grey.png"), Convert.FromBase64String(picture));
        var texture = Resources.Load<Texture>("grey")!;
        Assert.True(texture.Indexed);
        Assert.Equal("10 20 30 13 21 35 14 25 33 90 7 3 91 200 4", string.Join(' ', texture.Pixels.Data.Where((_, i) => i % 4 == 0)));
    }

    [Fact]
    public void A_sound_clip_knows_its_length_without_being_played()
    {
        Waves.Write(Path.Combine(folder, "hit.wav"), new short[2205]);
        Assert.Equal(0.05f, Resources.Load<AudioClip>("hit")!.Length);
        Write("text.wav", "nonsense, and long enough to be read");
        Assert.Throws<ContentException>(() => Resources.Load<AudioClip>("text"));
    }
}
