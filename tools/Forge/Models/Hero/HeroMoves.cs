/*
 * Collects the hero's clips from all groups, puts them in the order of Names and turns their beats
 * into numbered frames. On the first use of Clips or Frames, MakeTable runs the clip builders,
 * checks their names against the list, and has MakeFrame combine each beat with an earlier pose
 * and the weapon's trail. Equal frames are stored once, so a clip holds indices into Frames. The
 * small helpers at the end make the clips, beats and directions that the builders are written
 * with.
 */
using System.Numerics;
using static System.MathF;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>All movements of the hero: every clip, frame by frame, shared by all layers, the weapons and their hit areas.</summary>
public static partial class HeroMoves
{
    /// <summary>The names of the clips that the game uses, in the game's order.</summary>
    public static readonly string[] Names =
    [
        "FrontIdle",
        "Idle",
        "Attack",
        "Run",
        "Thrust",
        "UseAbility",
        "ground_strike",
        "enchant",
        "attack_2",
        "death",
        "move_lanes",
        "move_lanes_2",
        "guard",
        "virtue_strike",
        "slash",
        "bomb_barrage",
        "rearm",
        "field_medic",
        "shadow_veil",
        "gut_shot",
        "poison_tipped",
        "pierce_strike",
        "shadow_touch",
        "eviscerate",
        "shadow_strike",
        "blade_shot",
        "shadow_knives",
        "super_burst",
        "loading_dance",
        "fireball",
        "dodge",
        "rogue_super_intro",
        "warrior_super_intro",
        "adventurer_super_intro",
        "mage_super_intro",
        "generic_casting",
        "stomp",
        "mighty_swing",
        "mage_ability_life",
        "mage_ability_lunar",
        "mage_ability_fireball",
        "mage_ability_icenova",
        "mage_ability_lightning",
        "mage_ability_flamewave",
        "mage_ability_chainlightning",
        "mage_ability_quake",
        "mage_ability_blackhole",
        "mage_ability_meteor",
        "mage_ability_barrier",
        "mage_ability_cure",
        "mage_ability_remedy",
        "mage_ability_frostarmor",
        "mage_ability_regen",
        "mage_ability_manashield",
        "cheer",
        "tool_book",
        "tool_bow",
        "tool_hammer",
        "tool_urn",
        "tool_boomerang",
        "weapon_special",
        "SideIdle",
        "deathLaunch",
        "item_cheer_start",
        "item_cheer_end",
        "tutorial_merge",
        "class_change",
        "bow_shoot_hold",
        "bow_shoot_release",
        "bow_start",
        "standup",
        "fishing_idle",
        "fishing_fight_right",
        "fishing_fight_left",
        "stunned",
        "sleep",
        "whirlwind",
        "chain_pierce",
        "chain_backwards_slash",
        "chain_swordchargedshot",
        "chain_overheadattack",
        "chain_doubleslash",
        "chain_staff_jab",
        "chain_staff_forwardtwirl",
        "chain_staff_overheadtwirl",
        "chain_staff_orbit",
        "chain_dagger_stab",
        "chain_dagger_whirlwind",
        "chain_dagger_highspeed",
        "chain_dagger_jump",
        "chain_dagger_tripleslash",
        "eviscerate_attack_1",
        "eviscerate_attack_2",
        "eviscerate_attack_3",
        "ability_hellfire",
    ];

    /// <summary>
    /// Built once, even when several threads ask at the same time. If MakeTable throws, the Lazy
    /// keeps the exception and throws it again at each later access.
    /// </summary>
    static readonly Lazy<(HeroClip[] Clips, HeroFrame[] Frames)> Table = new(MakeTable);

    public static IReadOnlyList<HeroClip> Clips => Table.Value.Clips;

    /// <summary>
    /// The numbers in a clip's Frames are positions in this list.
    /// </summary>
    public static IReadOnlyList<HeroFrame> Frames => Table.Value.Frames;

    static (HeroClip[] Clips, HeroFrame[] Frames) MakeTable()
    {
        // ToDictionary throws when two groups make a clip of the same name.
        var made = Running().Concat(Swings()).Concat(Chains()).Concat(Abilities()).Concat(Spells()).Concat(Scenes()).ToDictionary(clip => clip.Name);
        // Remove fetches a clip and takes it out in one go, so a name listed twice in Names fails
        // as well. ToArray has to run the query here, because the next check counts what is left
        // over.
        var clips = Names.Select(name => made.Remove(name, out var clip) ? clip : throw new ForgeException($"the hero has no clip '{name}'")).ToArray();
        if (made.Count > 0)
            throw new ForgeException($"nobody asks for the hero's clips {string.Join(", ", made.Keys)}");
        var frames = new Dictionary<HeroFrame, int>();
        foreach (var clip in clips)
        {
            for (var i = 0; i < clip.Beats.Length; i++)
            {
                var frame = MakeFrame(clip, i);
                // TryGetValue writes a known frame's number straight into the clip. For a new
                // frame, Count is read before Add, so the first gets 0, the second 1.
                if (!frames.TryGetValue(frame, out clip.Frames[i]))
                    frames.Add(frame, clip.Frames[i] = frames.Count);
            }
        }
        // The position of a key must equal its number. This relies on the dictionary listing its
        // keys in the order they were added, so nothing may be removed from it.
        return (clips, [.. frames.Keys]);
    }

    /// <summary>
    /// Looks up the pose from at least five steps earlier, walking back over whole beats. At index
    /// 3 of Forehand it passes beats of 3 and 2 steps and stops at beat 1. A clip that doesn't loop
    /// stops at beat 0, whose own earlier pose is itself. A looping clip needs beats with steps, or
    /// the walk wouldn't end.
    /// </summary>
    static HeroFrame MakeFrame(HeroClip clip, int index)
    {
        const int lag = 5;
        var beat = clip.Beats[index];
        var (before, passed) = (index, 0);
        while (passed < lag && (clip.Loops || before > 0))
        {
            // Adding Length - 1 instead of subtracting 1 keeps the remainder from going negative:
            // beat 0 leads to the last beat.
            before = (before + clip.Beats.Length - 1) % clip.Beats.Length;
            passed += clip.Beats[before].Steps;
        }
        // The fraction counts beats, not steps: beat 3 of 6 gives 0.5, however long the beats are.
        // It stays below 1.
        return new HeroFrame(
            beat.Pose,
            clip.Beats[before].Pose,
            Trail(clip, index),
            clip.Turn,
            clip.Wind,
            (float)index / clip.Beats.Length,
            beat.Eyes,
            beat.Unarmed
        );
    }

    // A cut over two frames leaves a single trail, which stays thinly visible for one more frame.
    static Cut Trail(HeroClip clip, int index)
    {
        var beats = clip.Beats;
        if (index == 0 && beats[0].Cuts)
            throw new ForgeException($"the hero's clip '{clip.Name}' cuts before it winds up");
        if (index == 0 || beats[index].Unarmed)
            return default;
        // The second cut in a row starts its trail two beats back, before the first cut. In
        // Forehand, beat 2 takes the poses of beats 0 and 1, while beat 1 has just beat 0 and uses
        // it twice.
        if (beats[index].Cuts)
            return new Cut(1, beats[index > 1 && beats[index - 1].Cuts ? index - 2 : index - 1].Pose, beats[index - 1].Pose) { Smashes = beats[index].Smashes };
        // The beat after a cut isn't a cut itself, so Smashes comes from the one before.
        return index > 1 && beats[index - 1].Cuts
            ? new Cut(0.4f, beats[index - 2].Pose, beats[index - 1].Pose) { Smashes = beats[index - 1].Smashes }
            : default;
    }

    /// <summary>A direction from the right shoulder: degrees to the right of straight ahead, and degrees upwards.</summary>
    static Vector3 Aim(float right, float up = 0, float reach = 1)
    {
        var (across, high) = (right * PI / 180, up * PI / 180);
        // The direction has length 1 before reach scales it. Aim(0) points along z, straight
        // ahead, and Aim(90) along x.
        return V(Sin(across) * Cos(high), Sin(high), Cos(across) * Cos(high)) * reach;
    }

    /// <summary>
    /// The time stops short of 1, because the clip wraps around to 0: 8 frames give 0, 0.125 and so
    /// on up to 0.875.
    /// </summary>
    static HeroClip Loop(string name, int frames, int steps, Func<float, Pose> pose) =>
        new(name, true, [.. Enumerable.Range(0, frames).Select(i => new Beat(steps, pose((float)i / frames)))]);

    static HeroClip Once(string name, params Beat[] beats) => new(name, false, beats);

    static Beat At(int steps, Pose pose) => new(steps, pose);

    /// <summary>
    /// Cuts is what makes Trail draw, so this can't be a clip's first beat.
    /// </summary>
    static Beat Cut(int steps, Pose pose) => new(steps, pose) { Cuts = true };

    /// <summary>The legs keep running while the rest of the body does something else.</summary>
    static Pose OnTheRun(this Pose pose, float time)
    {
        var run = Run(time);
        // The feet are replaced, but the hips are added up, so the pose's own offset comes on top
        // of the run's movement.
        return pose with { RightFoot = run.RightFoot, LeftFoot = run.LeftFoot, Hips = run.Hips + pose.Hips };
    }
}
