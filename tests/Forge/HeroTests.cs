using System.Text.Json;
using Emberway.Engine;
using Emberway.Tests.Foundation;

namespace Emberway.Tests.Forge;

/// <summary>
/// The hero consists of several sheets that play the same frame numbers; a sheet with different timing would tear the figure apart.
/// </summary>
public sealed class HeroTests : FoundationTest
{
    public HeroTests()
    {
        EngineAssets.Register();
        EngineAssets.AddGameFolders();
        OrvData.Register();
    }

    static JsonElement Read(string file) => JsonDocument.Parse(Resources.ReadText(file)!).RootElement;

    static OrvAnimationClip Clip(string folder, string name) => Resources.Load<OrvAnimationClip>($"Animations/{folder}/{name}")!;

    static IEnumerable<string> Names => Read("Animations/character.clips.json").EnumerateObject().Select(clip => clip.Name);

    [Fact]
    public void Gear_sheets_have_as_many_frames_as_the_body_of_the_hero()
    {
        var frames = Resources.Load<SpriteSet>("Sprites/character/base_alpha8")!.Sprites.Length;
        var gear = new[] { "Armor", "Helmet", "Weapon" }.SelectMany(kind => Resources.LoadAll<SpriteSet>("Sprites/Gear/" + kind)).ToList();
        Assert.NotEmpty(gear);
        Assert.All(gear, sheet => Assert.Equal(frames, sheet.Sprites.Length));
        Assert.Equal(Enum.GetNames<PlayerAnimations>().Except(["COUNT"]), Names);
        Assert.All(Names, name => Assert.All(Clip("character", name).frames, frame => Assert.InRange(frame.frame, 0, frames - 1)));
    }

    [Fact]
    public void Body_and_weapon_animations_have_the_same_timing() =>
        Assert.All(Names, name =>
            Assert.Equal(Clip("character", name).frames.Select(frame => frame.time), Clip("Weapons/4", name).frames.Select(frame => frame.time))
        );

    [Fact]
    public void Every_weapon_swing_has_frames_that_hit()
    {
        var names = Names.ToList();
        foreach (var weapon in Read("defs/weaponColliders.json").GetProperty("weaponColliders").EnumerateArray())
        {
            foreach (var swing in weapon.GetProperty("animations").EnumerateArray())
            {
                var clip = Clip("Weapons/4", names[swing.GetProperty("type").GetInt32()]);
                var hits = swing.GetProperty("frames").EnumerateArray().Select(frame => frame.EnumerateObject().Any()).ToList();
                Assert.Equal(clip.FrameLength, hits.Count);
                Assert.Contains(true, hits);
            }
        }
        Assert.All(new[] { "Attack", "attack_2", "chain_doubleslash", "chain_staff_orbit" }, name =>
            Assert.Contains(Clip("Weapons/4", name).frames, frame => frame.enterData.stringValue == "EnableCollision")
        );
        Assert.Equal("OnDeathEnded", Clip("character", "death").frames[^1].enterData.stringValue);
    }
}
