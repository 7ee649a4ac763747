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
    public void All_gear_has_as_many_frames_as_the_body()
    {
        var frames = Resources.Load<SpriteSet>("Sprites/character/base_alpha8")!.Sprites.Length;
        var gear = new[] { "Armor", "Helmet", "Weapon" }.SelectMany(kind => Resources.LoadAll<SpriteSet>("Sprites/Gear/" + kind)).ToList();
        Assert.NotEmpty(gear);
        Assert.All(gear, sheet => Assert.Equal(frames, sheet.Sprites.Length));
        Assert.Equal(Enum.GetNames<PlayerAnimations>().Except(["COUNT"]), Names);
        Assert.All(Names, name => Assert.All(Clip("character", name).frames, frame => Assert.InRange(frame.frame, 0, frames - 1)));
    }

    [Fact]
    public void Body_and_weapon_change_frames_together() =>
        Assert.All(Names, name =>
            Assert.Equal(Clip("character", name).frames.Select(frame => frame.time), Clip("Weapons/4", name).frames.Select(frame => frame.time))
        );

    [Fact]
    public void A_swing_can_hit_on_the_frames_on_which_it_is_seen_to_cut()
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
