/*
 * Draws the icons of currency bundles in four heap sizes, and a few single pictures beside them.
 * Plan passes Heap a function that draws one piece; Heap places the pieces and numbers them, and
 * Picture fits the result to the sprite size.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The icons of goods that are given or sold in heaps; larger amounts have higher heaps.</summary>
public sealed class IAP : Atlas
{
    const int Size = 32;

    protected override int Width => Size;
    protected override int Height => Size;

    protected override void Plan()
    {
        for (var heap = 0; heap < 4; heap++)
        {
            // A for loop has one variable for all its passes, and the lambdas below capture it.
            // Without this copy, a lambda that runs after the loop would see heap as 4.
            var size = heap;
            Picture($"iap_goldbundle_{size}", s => Heap(s, size, (one, i) => Wares.Coin(one, i % 3 * 0.14f, 0.8f)));
            // The piece number gives each gem a different-looking lean between -25 and 24 degrees,
            // the same on every run: pieces 0 to 4 get -25, 15, 5, -5 and -15, and piece 5 starts
            // again at -25.
            Picture($"iap_gembundle_{size}", s => Heap(s, size, (one, i) => Wares.Gem(one.At(default, Turn(0, 0, i * 40 % 50 - 25)), 0.85f, Ice)));
            Picture($"iap_energybundle_{size}", s => Heap(s, size, (one, _) => Wares.Bolt(one, 0.75f, Yellow)));
            Picture($"iap_christmas_{size}", s => Heap(s, size, (one, _) => Wares.Gift(one.At(default, null, 0.6f))));
            Picture($"iap_spring_{size}", s => Heap(s, size, (one, _) => Wares.Seed(one.At(default, null, 0.7f))));
        }
        Picture("iap_heal", s => Wares.Flask(s, Red, 2));
        Picture("iap_facebook", s => Wares.Medal(s, Blue, White, sign => Wares.Star(sign, 0.11f, White)));
        Picture("iap_twitter", s => Wares.Medal(s, Ice, White, sign => Wares.Feather(sign.At(V(0, 0, 0), null, 0.4f), White, Ice)));
    }

    void Picture(string name, Action<Solids> build) => Sprite(name, () => Camera.Fit(Size, 0, 0, build));

    /// <summary>A heap of rows that become shorter towards the top.</summary>
    static void Heap(Solids s, int size, Action<Solids, int> one)
    {
        var made = 0;
        // The bottom row has size + 1 pieces and each row above has one fewer, so sizes 0 to 3
        // give 1, 3, 6 and 10 pieces. For size 2 the bottom row stands at x = -0.21, 0 and 0.21,
        // and the next at ±0.105, 0.15 higher and 0.08 further back.
        for (var row = size; row >= 0; row--)
        {
            for (var i = 0; i <= row; i++)
                one(s.Part().At(V((i - row / 2f) * 0.21f, (size - row) * 0.15f, 0.08f * row)), made++);
        }
    }
}
