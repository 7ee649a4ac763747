using static System.MathF;

namespace Emberway.Forge;

/// <summary>The shadow of a flying dragon on the ground, seen from above, with beating wings.</summary>
public sealed class DragonShadow : Atlas
{
    const int Wide = 150;
    const int High = 140;
    const int Beats = 8;
    const int Middle = Wide / 2;

    static readonly Ink Dark = new(0x0a0618, 105);

    protected override void Plan()
    {
        for (var i = 0; i < Beats; i++)
        {
            var t = i / (float)Beats;
            Sprite($"fly_{i}", () => Fly(t));
        }
    }

    static Picture Fly(float t)
    {
        var beat = Sin(t * 2 * PI);
        var picture = new Picture(Wide, High);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            (float X, float Y) At(float reach, float y) => (Middle + side * reach * (0.86f + 0.14f * beat), y - 5 * beat * reach / 70);
            picture.Polygon(Dark, At(3, 44), At(30, 30), At(72, 50), At(56, 62), At(52, 76), At(36, 70), At(26, 84), At(14, 76), At(3, 82));
        }
        for (var i = 0; i < 34; i++)
        {
            var along = i / 33f;
            var sway = 5 * Sin(2 * PI * (t + along)) * along * along;
            picture.Oval(Middle + sway, 20 + along * 112, Thickness(along), 4, Dark);
        }
        // The base of the neck and the head are wider than the neck between them.
        picture.Polygon(Dark, (Middle, 4), (Middle + 6, 16), (Middle + 10, 24), (Middle, 28), (Middle - 10, 24), (Middle - 6, 16));
        return picture;
    }

    static float Thickness(float along) => along < 0.25f ? 5 + 12 * along : Max(8 * (1 - (along - 0.25f) / 0.75f), 1);
}
