using System.Numerics;
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The boss at the end of the meadow. Every attack of Patchtooth's is announced by a visible wind-up.</summary>
public sealed partial class Patchtooth : Monster
{
    const int Step = 11005;
    const int Swing = 11004;
    const int Slam = 11009;
    const int Roar = 11003;

    public override int Number => 87;

    protected override int Width => 320;
    protected override int Height => 320;
    protected override int PivotY => 208;

    /// <summary>Patchtooth in one frame: the pose, the mouth, and the axe's previous pose.</summary>
    readonly record struct Moment(Pose Pose)
    {
        public float Mouth { get; init; }
        public float Ears { get; init; }

        /// <summary>The side of the haft on which the blade is: -1 or 1.</summary>
        public float Edge { get; init; } = -1;
        public float Glint { get; init; }
        public bool Armed { get; init; } = true;
        public bool Awake { get; init; } = true;
        public Pose? Swept { get; init; }

        /// <summary>True when the axe came straight down, not from the side.</summary>
        public bool Falls { get; init; }
        public float Strength { get; init; } = 1;

        /// <summary>The scale of the body. Exact pixels have to be scaled separately.</summary>
        public float Size { get; init; } = 1;

        public int Pixels(int count) => Math.Max(1, (int)MathF.Round(count * Size));
    }

    /// <summary>Drawn smaller, like the other portraits; otherwise only the hair would be visible.</summary>
    public override Picture Portrait()
    {
        const float size = 0.42f;
        return Shoot(s => Build(s.At(Vector3.Zero, null, size), new Moment(Rest) { Armed = false, Size = size }));
    }

    protected override void Plan()
    {
        Variation((Hide, Charged), (Steel, Arcane), (DarkSteel, Purple));
        Variation((Hide, Rage));
        Loop("goblin_onetooth_idle", 8, 9, (s, t) => Build(s, new Moment(Stand(Pose.Stand(t))) { Ears = Wave(t, -0.2f) }));
        Loop("goblin_onetooth_walk", 8, 7, (s, t) => Build(s, new Moment(Stomp(t)) { Ears = Wave(t * 2, 0.1f) }))
            .Plays(1, Step)
            .Plays(5, Step)
            .Shake(1, 1)
            .Shake(5, 1);
        Once("goblin_onetooth_attack", Swipe).Steps(7, 7, 8, 10, 22, 3, 3, 14, 9, 8).On(5, "DoDamage").Plays(5, Swing).Hits(5, 0, -0.9f, 1).Shake(5, 1);
        Once("goblin_onetooth_special", Chop).Steps(8, 8, 8, 8, 8, 8, 24, 3, 30, 10, 9).On(7, "DoDamage").Plays(7, Slam).Hits(7, 0, -0.9f, 1).Shake(7, 3);
        Once("goblin_onetooth_rangedattack", Throw).Steps(8, 9, 20, 3, 10, 22, 22, 22, 22, 22, 8, 8).On(3, "BossProjectile").Plays(3, Swing);
        Once("goblin_onetooth_jump_start", Crouch).Steps(7, 8, 9, 12);
        Loop("goblin_onetooth_jump_loop", 4, 5, (s, t) => Build(s, Hang(t)));
        Once("goblin_onetooth_jump_end", Sit).Steps(8, 7, 8, 26, 10, 9).Plays(2, Slam);
        Loop("axe", 8, 3, (s, t) =>
            Axe(s.At(V(0, 0, 0), Quaternion.Concatenate(Turn(0, 0, 360 * t), Upright(s, V(0, 1, 0))), 0.8f).At(V(0, -0.55f, 0)), 1, 0.3f)
        );
        Once("goblin_onetooth_pillars", Stamp).Steps(8, 9, 10, 10, 10, 16, 3, 14, 10).Plays(2, Roar).Plays(6, Slam).Shake(6, 3);
    }

    Clip Once(string name, params Moment[] moments) => Once(name, moments.Length, 6, (s, t) => Build(s, moments[(int)MathF.Round(t * (moments.Length - 1))]));
}
