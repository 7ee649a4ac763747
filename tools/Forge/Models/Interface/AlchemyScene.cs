/*
 * Draws the alchemist's room as one still picture, and the alchemist and her cauldron as six
 * frames each. Plan gives every frame a time t from 0 to 5/6, so the step after the last frame
 * leads back to the first. Room paints pixels directly, while Big scales a model made of solids
 * and has the camera draw it.
 */
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The alchemist's kitchen, and the alchemist behind her cauldron.</summary>
public sealed class AlchemyScene : Atlas
{
    const int Wide = 170;
    const int High = 92;
    const int Frames = 6;

    protected override void Plan()
    {
        Sprite("room", Room);
        for (var i = 0; i < Frames; i++)
        {
            var t = i / (float)Frames;
            Sprite($"adelyn_{i}", () => Big(76, 84, 70, s => Townsfolk.Adelyn(s, t), 1.45f));
            Sprite($"cauldron_{i}", () => Big(60, 60, 44, s => Cauldron(s, t), 1.4f));
        }
    }

    static Picture Big(int width, int height, int ground, Action<Solids> build, float size)
    {
        var solids = new Solids(0, 14);
        // The builder works through a scaled view, but the camera is given solids itself, so the
        // shapes have to end up there.
        build(solids.At(V(0, 0, 0), null, size));
        return Camera.Draw(solids, width, height, width / 2, ground);
    }

    /// <summary>A stone wall with two shelves of flasks, lit from below in green.</summary>
    static Picture Room()
    {
        var room = new Picture(Wide, High).Rect(0, 0, Wide, High, 0x2a2140);
        // One generator serves the wall and the flasks. The wall uses its first 80 throws, so
        // another number of bricks also changes the flasks' colours.
        var chance = new Chance(5);
        for (var (row, y) = (0, 0); y < High - 12; row++, y += 10)
        {
            // Odd rows start at -9, half of the 18 pixel step, so that the joints are staggered.
            for (var x = row % 2 * -9; x < Wide; x += 18)
                room.Rect(x, y, 17, 9, chance.Throw() > 0.7f ? 0x362a50u : 0x30264au).Rect(x, y, 17, 1, 0x43345e);
        }
        room.Rect(0, High - 12, Wide, 12, 0x3a2634).Rect(0, High - 12, Wide, 1, 0x5c3c44);
        foreach (var (left, y) in new[] { (6, 30), (116, 24), (8, 56), (118, 50) })
        {
            room.Rect(left, y, 46, 3, Leather[2])
                .Rect(left, y, 46, 1, Leather[4])
                .Rect(left + 4, y + 3, 2, 3, Leather[1])
                .Rect(left + 40, y + 3, 2, 3, Leather[1]);
            for (var i = 0; i < 5; i++)
            {
                var (ramp, x) = (((Ramp[])[Red, Ice, Venom, Yellow, Arcane])[(int)(chance.Throw() * 5) % 5], left + 3 + 9 * i);
                room.Rect(x + 2, y - 11, 2, 4, Stone[4])
                    .Oval(x + 3, y - 4, 3.4f, 3.6f, Stone[5])
                    .Oval(x + 3, y - 3.4f, 2.4f, 2.5f, ramp[3])
                    .Rect(x + 2, y - 5, 1, 1, ramp[5]);
            }
        }
        return room;
    }

    static void Cauldron(Solids s, float t)
    {
        s.Egg(V(0, 0.24f, 0), V(0.36f, 0.26f, 0.32f), DarkSteel);
        s.Part().Hoop(V(0, 0.42f, 0), 0.31f, 0.045f, Steel);
        s.Part().Drum(V(0, 0.4f, 0), V(0, 0.43f, 0), 0.28f, 0.28f, Venom).Glow(4);
        for (var i = 0; i < 4; i++)
        {
            // The four bubbles are a quarter of a loop apart. At t = 0.5 their ages are 0.5, 0.75,
            // 0 and 0.25; a bubble that reaches 1 starts again at the surface, at height 0.43.
            var age = (t + i * 0.25f) % 1;
            s.Part().Ball(V(0.2f * Wave(i * 0.31f), 0.43f + 0.42f * age, 0.1f * Wave(i * 0.7f)), 0.065f * (1 - 0.6f * age), Venom).Glow(4);
        }
        foreach (var side in (int[])[-1, 1])
            s.Part().Cone(V(side * 0.2f, 0.08f, 0.1f), V(side * 0.24f, -0.02f, 0.12f), 0.05f, 0.04f, DarkSteel);
    }
}
