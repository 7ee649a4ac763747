/*
 * Draws the roadside traders as six-frame loops. Stall wraps a figure from Townsfolk in posts, an
 * awning and a counter, then calls back for the goods, so a stall differs only in its figure,
 * colours, wares and speed. Ruzado gets a carpet instead of a stall, and Gus and Celina are passed
 * to Loop directly because their methods already have the shape it expects.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>
/// The merchants beside the road, each behind a counter and below a banner, and other people who stand there. Together they use more ramps than fit
/// into a palette, so they can't be recoloured.
/// </summary>
public sealed class Merchants : Prop
{
    /// <summary>
    /// The exclamation mark only quiets the compiler; the value really is null at run time.
    /// </summary>
    protected override Palette Palette => null!;
    protected override int Width => 72;
    protected override int Height => 72;
    protected override int PivotY => 58;

    protected override void Plan()
    {
        // The goods are placed in counter space, where y = 0 is the counter top and x = 0 its
        // middle.
        Stall("pedlar_idle", 9, Townsfolk.Pedlar, Orange, Purple, s =>
        {
            Wares.Pot(s.At(V(-0.42f, 0.16f, 0), null, 0.8f));
            Wares.Bag(s.Part().At(V(0.4f, 0.14f, 0), null, 0.8f), Red, Gold);
        });
        Stall("mixy_idle", 7, Townsfolk.Mixy, Green, White, s =>
        {
            Wares.Flask(s.At(V(-0.48f, 0.14f, 0), null, 0.65f), Fire, 1);
            Wares.Flask(s.Part().At(V(-0.22f, 0.14f, 0.05f), null, 0.65f), Ice, 1);
            Wares.Bomb(s.Part().At(V(0.42f, 0.14f, 0), null, 0.75f), Black, Fire);
        });
        Stall("moxy_idle", 9, Townsfolk.Moxy, Red, Gold, s =>
        {
            s.Egg(V(-0.42f, 0.12f, 0), V(0.14f, 0.13f, 0.14f), Steel);
            s.Part().Cone(V(-0.42f, 0.24f, 0), V(-0.42f, 0.36f, -0.06f), 0.03f, 0.05f, Red);
            s.Part().Blade(V(0.2f, 0.03f, 0.02f), V(0.62f, 0.07f, -0.05f), V(0, 1, 0), 0.05f, 0.1f, Steel);
            s.Part().Cone(V(0.12f, 0.03f, 0.03f), V(0.2f, 0.03f, 0.02f), 0.03f, 0.03f, Gold);
        });
        Stall("halmon_idle", 12, Townsfolk.Halmon, Blue, White, s =>
        {
            Wares.Fish(s.At(V(-0.42f, 0.07f, 0), null, 0.9f), Steel, Blue);
            Wares.Fish(s.Part().At(V(-0.35f, 0.13f, -0.05f), Turn(0, 0, 8), 0.8f), Orange, Red);
            s.Part().Drum(V(0.42f, 0, 0), V(0.42f, 0.18f, 0), 0.12f, 0.15f, Wood);
        });
        Loop("ruzado_idle", 6, 10, (s, t) =>
        {
            Townsfolk.Ruzado(s, t);
            // A carpet marks the trader's place.
            s.Part().Box(V(0, 0.005f, 0.08f), V(0.62f, 0.012f, 0.32f), Purple).NoShadow();
            // The pink box reaches y = 0.024 and the purple one 0.017, so the smaller pink field
            // shows on top with a purple border around it.
            s.Part().Box(V(0, 0.012f, 0.08f), V(0.5f, 0.012f, 0.22f), Pink).NoShadow();
            Wares.Urn(s.Part().At(V(-0.46f, 0.16f, 0.12f), null, 0.7f), Blue, Arcane);
            Wares.Chest(s.Part().At(V(0.46f, 0.1f, 0.1f), null, 0.6f), Navy, Gold, Red, 0.6f, Gold);
        });
        Loop("gus_idle", 6, 10, Townsfolk.Gus);
        Loop("celina_idle", 6, 9, Townsfolk.Celina);
    }

    /// <summary>
    /// The steps argument is the pace of the loop, while the frame count is fixed at 6. The figure
    /// is drawn first and set back to z = -0.14, behind the counter at z = 0.3.
    /// </summary>
    void Stall(string name, int steps, Action<Solids, float> who, Ramp cloth, Ramp stripe, Action<Solids> goods) => Loop(name, 6, steps, (s, t) =>
        {
            who(s.At(V(0, 0.04f, -0.14f)), t);
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
                s.Part().Cone(V(side * 0.78f, 0, -0.34f), V(side * 0.78f, 1.36f, -0.34f), 0.04f, 0.035f, Wood);
            const int strips = 8;
            for (var i = 0; i < strips; i++)
            {
                // Centres the strips on x = 0: the first lies at -3.5 * 0.215 = -0.7525 and the
                // last at +0.7525, close to the posts at 0.78. Changing the number of strips
                // changes the width of the awning too.
                var x = (i - (strips - 1) / 2f) * 0.215f;
                s.Part()
                    .Cone(V(x, 1.42f, -0.52f), V(x, 1.24f + 0.01f * Ease.Wave(t, i * 0.15f), -0.2f), 0.115f, 0.115f, i % 2 == 0 ? cloth : stripe)
                    .Lit(0.05f)
                    .NoShadow();
            }
            s.Part().Box(V(0, 0.16f, 0.3f), V(0.74f, 0.17f, 0.16f), Wood, 0.02f);
            // In C# -1 % 2 is -1, so the test against 0 still alternates properly on the negative
            // side: -2, 0 and 2 take the cloth, -1 and 1 the stripe.
            for (var i = -2; i <= 2; i++)
                s.Part().Box(V(i * 0.29f, 0.15f, 0.47f), V(0.13f, 0.15f, 0.012f), i % 2 == 0 ? cloth : stripe).NoShadow();
            s.Part().Box(V(0, 0.35f, 0.3f), V(0.8f, 0.03f, 0.2f), Leather, 0.02f).Lit(0.15f);
            // The counter board is centred at 0.35 with a half-height of 0.03, so 0.38 is its
            // upper face. If the board moves, this has to move with it.
            goods(s.Part().At(V(0, 0.38f, 0.3f)));
        });
}
