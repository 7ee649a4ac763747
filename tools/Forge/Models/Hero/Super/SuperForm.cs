namespace Emberway.Forge;

/// <summary>
/// The base class for the super forms, one for each hero class. They use the hero's movements, but are larger and have a sheet with their own
/// colours.
/// </summary>
public abstract class SuperForm(string name) : Work
{
    /// <summary>The clip names that the game uses, and the hero's clip that each one is made from.</summary>
    public static readonly (string Name, string Move)[] Moves =
    [
        ("ANIM_INTRO", "super_burst"),
        ("ANIM_IDLE", "Idle"),
        ("ANIM_RUN", "Run"),
        ("ANIM_LANE_SWAP_LEFT", "move_lanes"),
        ("ANIM_LANE_SWAP_RIGHT", "move_lanes_2"),
        ("ANIM_ATTACK", "attack_2"),
        ("ANIM_ATTACK_2", "ground_strike"),
        ("ANIM_OUTRO", "shadow_veil"),
        ("ANIM_DODGE", "dodge"),
    ];

    protected virtual float Size => 1.2f;

    /// <summary>Changes the hero's pose, for example so that a form hovers instead of running.</summary>
    protected virtual Pose Pose(Pose pose, float time) => pose;

    protected abstract void Build(Solids s, Hero hero);

    public override void Make(Outputs outputs)
    {
        var sheet = new Sheet($"Sprites/character/super_{name}");
        var clips = new ClipBundle($"Animations/character/super_{name}");
        foreach (var (key, move) in Moves)
        {
            var source = HeroMoves.Clips.First(clip => clip.Name == move);
            var clip = clips.Add(new Clip(key, source.Loops));
            var pictures = new Picture[source.Beats.Length];
            Parallel.For(0, pictures.Length, i => pictures[i] = Draw(HeroMoves.Frames[source.Frames[i]]));
            for (var i = 0; i < pictures.Length; i++)
            {
                sheet.Add($"{key}_{i}", pictures[i]);
                clip.Frames.Add(new ClipFrame { Steps = source.Beats[i].Steps, Sprite = $"{sheet.Path}#{key}_{i}" });
            }
            outputs.Strips.Add(new Strip($"{Name} {key}", pictures));
        }
        sheet.Write(outputs);
        clips.Write(outputs);
    }

    /// <summary>The form's face, seen from the front.</summary>
    public Picture Portrait(int size)
    {
        var whole = Draw(HeroMoves.Frames[HeroMoves.Clips.First(clip => clip.Name == "FrontIdle").Frames[0]]);
        return whole.Crop(whole.PivotX - size / 2, whole.Bounds().Y, size, size);
    }

    Picture Draw(HeroFrame frame)
    {
        var posed = frame with { Pose = Pose(frame.Pose, frame.Time), Before = Pose(frame.Before, frame.Time - 0.12f) };
        return Hero.Draw(posed, (s, hero) => Build(s.At(default, null, Size), hero));
    }
}
