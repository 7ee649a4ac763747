using System.Numerics;
using static Emberway.Forge.Ease;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The last boss of the road. The dragon never leaves its place.</summary>
public sealed partial class ZaruDragon : Monster
{
    const int Roar = 11038;
    const int Crush = 11026;
    const int Bones = 11022;
    const int Tunnel = 11023;
    const int Chomp = 11024;
    const int Inferno = 11027;
    const int Fireball = 11029;
    const int Growl = 11030;
    const int Groan = 11031;
    const int Wingbeat = 11004;

    public override int Number => 119;

    protected override int Width => 224;
    protected override int Height => 256;
    protected override int PivotY => 128;

    /// <summary>The dragon in one frame. Positions are counted from the middle of the figure; x points outwards for the hands.</summary>
    readonly record struct Moment()
    {
        public Vector3 Head { get; init; } = V(0, 2.15f, 1.35f);

        /// <summary>The head's rotation: down, to the dragon's left, and tilted to its right.</summary>
        public Vector3 Look { get; init; }
        public float Mouth { get; init; }

        /// <summary>How much fire is in its throat.</summary>
        public float Glow { get; init; }

        /// <summary>The positions of the hand on the right of the screen and of the one on the left.</summary>
        public Vector3 Near { get; init; } = V(1.42f, 0.12f, 1.3f);
        public Vector3 Far { get; init; } = V(1.42f, 0.12f, 1.3f);
        public float NearGrip { get; init; }
        public float Wings { get; init; } = 0.15f;
        public float Rise { get; init; }
        public float Lean { get; init; }
        public float Sway { get; init; }
        public float Flick { get; init; }
        public float Eyes { get; init; } = 1;
        public float Size { get; init; } = 1;

        public int Pixels(int count) => Math.Max(1, (int)MathF.Round(count * Size));

        public static Moment Mix(Moment a, Moment b, float t) =>
            new()
            {
                Head = Space.Mix(a.Head, b.Head, t),
                Look = Space.Mix(a.Look, b.Look, t),
                Mouth = float.Lerp(a.Mouth, b.Mouth, t),
                Glow = float.Lerp(a.Glow, b.Glow, t),
                Near = Space.Mix(a.Near, b.Near, t),
                Far = Space.Mix(a.Far, b.Far, t),
                NearGrip = float.Lerp(a.NearGrip, b.NearGrip, t),
                Wings = float.Lerp(a.Wings, b.Wings, t),
                Rise = float.Lerp(a.Rise, b.Rise, t),
                Lean = float.Lerp(a.Lean, b.Lean, t),
                Sway = float.Lerp(a.Sway, b.Sway, t),
                Flick = float.Lerp(a.Flick, b.Flick, t),
                Eyes = float.Lerp(a.Eyes, b.Eyes, t),
            };
    }

    public override Picture Portrait() => Shoot(s => Build(s.At(Vector3.Zero, null, 0.4f), Rest with { Size = 0.4f, Head = V(0, 2.9f, 0.9f) }));

    /// <summary>A clip that moves through the given poses.</summary>
    Clip Once(string name, int frames, params (float Time, Moment Moment)[] keys) => Once(name, frames, 6, (s, t) => Build(s, At(t, keys)));

    static Moment At(float t, (float Time, Moment Moment)[] keys)
    {
        for (var i = 1; i < keys.Length; i++)
        {
            var (from, to) = (keys[i - 1], keys[i]);
            if (t < to.Time)
                return Moment.Mix(from.Moment, to.Moment, InOut(Math.Clamp((t - from.Time) / (to.Time - from.Time), 0, 1)));
        }
        return keys[^1].Moment;
    }
}
