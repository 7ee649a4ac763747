/*
 * Computes the ray sprites pixel by pixel from angle and distance to the middle. Rays registers
 * two loops that share Beams, the small one turning the other way.
 */
using static System.MathF;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>Rotating beams of light behind special rewards.</summary>
public sealed partial class UIAnims
{
    const int RayCount = 12;

    void Rays()
    {
        Loop("light_rays", 8, 150, 150, (s, t) => Beams(s, t, 74).Burn(Gold, 1, 3));
        Loop("light_rays_small", 8, 104, 104, (s, t) => Beams(s, -t, 51).Ball(0, 0, 34, 0.8f).Burn(Yellow, 2));
    }

    /// <summary>Every second beam is shorter, and all of them fray at their ends.</summary>
    static Stage Beams(Stage stage, float t, float reach) =>
        stage.Light(
            (x, y) =>
            {
                // Adding 1 keeps the value positive even for -t, so the remainder below is 0 or 1.
                // One loop moves on by two beams, a long and a short one, and so joins up.
                var turn = (Atan2(y, x) / (2 * PI) + 1) * RayCount + 2 * t;
                var (beam, far) = ((int)Floor(turn) % 2, Sqrt(x * x + y * y) / (reach * ((int)Floor(turn) % 2 == 0 ? 1 : 0.8f)));
                var within = Abs(turn - Floor(turn) - 0.5f) < 0.26f + 0.06f * beam;
                var frayed = far > 0.6f && ((int)Floor(x) + (int)Floor(y)) % 2 == 0;
                return within && !frayed ? 1.1f * Max(0, 1 - far) : 0;
            }
        );
}
