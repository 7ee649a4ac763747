/*
 * Draws the icons of items, tools, tool mods and chests. Items, Tools and ChestIcons each list
 * their sprites, mostly through Item, Tool or Mod, which form the name and pass a build lambda to
 * Wares.Icon. The small static methods, such as Page, Ghost and Question, add shapes to the Solids
 * they are given, so a lambda can combine them with others. Ids are part of the sprite names and
 * come in ranges, some written out and some computed in loops, so check both before giving out a
 * new one.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The icons of all items in the bag.</summary>
public sealed partial class UI
{
    /// <summary>
    /// Lean and nod tilt the finished drawing. Nod is used where the view should tip towards the
    /// top of a thing, such as 20 for the bowl and 30 for the cheese.
    /// </summary>
    void Item(int id, Action<Solids> build, float lean = 0, float nod = 0) => Sprite($"item_icon_{id}", () => Wares.Icon(build, lean, 0, nod));

    /// <summary>The number of item kinds that come before the fishing lures.</summary>
    const int FirstFish = 4;

    /// <summary>The same drawing is used for the caught fish and for the item in the bag.</summary>
    void Fish(int kind, int item)
    {
        // One delegate serves both sprites, so the fish in the bag and the caught fish cannot
        // drift apart. Both also use the lean of 14.
        Action<Solids> build = s => Catch.Draw(s, kind, 0.1f);
        Item(item, build, 14);
        Sprite($"fish_{kind}", () => Wares.Icon(build, 14));
    }

    void Items()
    {
        Item(0, s => Wares.Bomb(s, Black, Fire));
        Item(1, s => Wares.Bomb(s, Purple, Arcane));
        Item(2, s =>
        {
            Wares.Bomb(s, Red, Fire);
            s.Part().Hoop(V(0, -0.05f, 0), 0.185f, 0.026f, Gold, Turn(20));
        });
        Item(4, Wares.Knife, -45);
        Item(5, Wares.Shuriken, 12);
        for (var quality = 0; quality < 4; quality++)
        {
            // The loop variable is shared by the lambdas, so each needs its own copy. Quality 0 to
            // 3 gives ids 7 to 10 in red and 11 to 14 in blue.
            var size = quality;
            Sprite($"item_icon_{7 + size}", s => Potion(s, Red, size));
            Sprite($"item_icon_{11 + size}", s => Potion(s, Blue, size));
        }
        Sprite("item_icon_15", s => Potion(s, Purple, 2));
        Sprite("item_icon_16", s => Potion(s, Yellow, 3));
        Item(17, Wares.Leaflet, -30);
        Item(18, s => Wares.Feather(s, Red, Fire), -40);
        Item(19, s => Wares.Dart(s, Red, Steel), -45);
        Item(31, Wares.Candy, 30);
        Item(80, s => Wares.Dart(s, Purple, Venom), -45);
        Item(84, Wares.Apple);
        Item(85, Wares.Bread, 14);
        Item(86, Wares.Drumstick, 40);
        Item(87, s => Wares.Bowl(s, Wood, Bone, Copper), 0, 20);
        Item(88, s => Pigeons.Build(s.At(V(0, -0.03f, 0), Turn(0, 55, 0), 0.85f), 0.7f));
        Item(120, Wares.Pot);
        Item(128, Wares.Cheese, 0, 30);
        Item(129, Wares.Feast, 0, 14);
        Item(60, Wares.Nails);
        Item(61, s => Wares.Dust(s, Blue));
        Item(62, s =>
        {
            Wares.Shard(s, 1.3f, Fire);
            Wares.Shard(s.Part().At(V(0.13f, -0.1f, 0.03f), Turn(0, 0, -30)), 0.8f, Fire);
        });
        Item(63, s => Wares.Drop(s, Red));
        Item(64, s => Wares.Ingot(s, Navy));
        Item(81, s => Wares.Key(s, Copper, Red), -40);
        Item(82, s => Wares.Key(s, Steel, Blue), -40);
        Item(83, s => Wares.Key(s, Gold, Green), -40);
        // The fish ids have a gap around the lures at 95 to 98: fish 3 becomes item 93, and fish 4
        // becomes item 110. There is room for 14 fish, since a fifteenth would get 120, the id of
        // the pot.
        for (var i = 0; i < Catch.Count; i++)
            Fish(i, i < FirstFish ? 90 + i : 106 + i);
        Item(95, s => Wares.Hook(s, Wares.Bread));
        Item(96, s => Wares.Hook(s, Wares.Worm));
        Item(97, s => Wares.Hook(s, Wares.Spinner));
        Item(98, s => Wares.Hook(s, Wares.Firefly));
        Sprite("icon_items_random", () => Wares.Icon(s =>
            {
                Wares.Bag(s, Leather, Gold);
                Question(s.At(V(0, -0.08f, 0.2f)));
            }));
    }

    /// <summary>
    /// A better potion is set lower, from y 0.01 at quality 0 to -0.05 at quality 3.
    /// </summary>
    static void Potion(Solids s, Ramp liquid, int quality) => Wares.Flask(s.At(V(0, 0.01f - 0.02f * quality, 0), null, 1.35f), liquid, quality);

    /// <summary>
    /// The strokes join because each one starts where the last ended: (0, 0.1), then (0.05, 0.05),
    /// then down to (0, -0.02), with the dot below. It is drawn around its own origin, so the
    /// caller must place it, with enough z to clear the bag or chest behind it.
    /// </summary>
    static void Question(Solids s)
    {
        s.Part().Cone(V(-0.05f, 0.06f, 0), V(0, 0.1f, 0), 0.022f, 0.022f, Yellow).Glow(5);
        s.Cone(V(0, 0.1f, 0), V(0.05f, 0.05f, 0), 0.022f, 0.022f, Yellow).Glow(5);
        s.Cone(V(0.05f, 0.05f, 0), V(0, -0.02f, 0), 0.022f, 0.022f, Yellow).Glow(5);
        s.Ball(V(0, -0.09f, 0), 0.026f, Yellow).Glow(5);
    }

    void Tools()
    {
        Tool("tool_icon_0", s => Wares.Boomerang(s, Wood, Red), 20);
        Tool("tool_icon_1", s => Wares.Bow(s, Purple, Ice), 45);
        Tool("tool_icon_2", s => Wares.Book(s, Purple, sign => Wares.Star(sign, 0.12f, Gold)), 8);
        Tool("tool_icon_3", Wares.Caltrops, 0);
        Tool("tool_icon_4", s => Wares.Urn(s, Copper, Ice), 0);
        Tool("tool_icon_5", s => Wares.Hammer(s, Steel, Gold), -40);

        // Mods come in fours that share a motif: 0 to 3 boomerangs, 4 to 7 the bow and its arrows,
        // 8 to 11 pages, 12 to 15 ghosts and 16 to 19 hammers.
        Mod(0, s => Wares.Boomerang(s, Wood, Leather), 20);
        Mod(1, s => Wares.Boomerang(s, DarkSteel, Steel), 20);
        Mod(
            2,
            s =>
            {
                Wares.Boomerang(s, Red, Steel);
                s.Part().Blade(V(0.2f, -0.15f, 0.05f), V(0.3f, -0.3f, 0.05f), V(0, 0, 1), 0.05f, 0.004f, Steel);
            },
            20
        );
        // The lean would tilt the bolt along with the boomerang, so this one has none, unlike mods
        // 0 to 2.
        Mod(
            3,
            s =>
            {
                Wares.Boomerang(s, Yellow, Gold);
                Wares.Bolt(s.Part().At(V(0, -0.08f, 0.1f)), 0.8f, Shock);
            },
            0
        );
        Mod(4, s => Wares.Bow(s, Purple, Ice), 45);
        Mod(5, s => Arrow(s, Fire), -45);
        Mod(6, s => Arrow(s, Venom), -45);
        Mod(
            7,
            s =>
            {
                Arrow(s, Orange);
                Wares.Star(s.Part().At(V(0, 0.22f, 0.08f)), 0.16f, Fire, 6);
            },
            -45
        );
        Mod(8, s => Page(s, Purple, Arcane), 8);
        Mod(
            9,
            s =>
            {
                Page(s, Blue, Ice);
                Wares.Orb(s.Part().At(V(0, 0, 0.12f)), 0.11f, Ice);
            },
            8
        );
        Mod(
            10,
            s =>
            {
                Page(s, Yellow, Gold);
                s.Part().Blade(V(-0.12f, -0.14f, 0.12f), V(0.16f, 0.2f, 0.12f), V(0, 0, 1), 0.06f, 0.004f, Shock);
            },
            8
        );
        Mod(
            11,
            s =>
            {
                Page(s, Navy, Steel);
                Wares.Bolt(s.Part().At(V(0, 0, 0.12f)), 0.9f, Shock);
            },
            8
        );
        Mod(12, s => Ghost(s, Ice), 0);
        Mod(13, s => Ghost(s, Fire), 0);
        Mod(
            14,
            s =>
            {
                Ghost(s, Steel);
                s.Part().Box(V(0, 0.09f, 0.15f), V(0.14f, 0.03f, 0.05f), Gold, 0.01f);
            },
            0
        );
        Mod(15, s => Ghost(s, Purple), 0);
        Mod(16, s => Wares.Hammer(s, Steel, Gold), -40);
        Mod(17, s => Wares.Hammer(s, Gold, Copper), -40);
        Mod(18, s => Wares.Hammer(s, Red, DarkSteel), -40);
        Mod(19, s => Wares.Hammer(s, Stone, Leaf), -40);
    }

    void Tool(string name, Action<Solids> build, float lean) => Sprite(name, () => Wares.Icon(build, lean));

    void Mod(int id, Action<Solids> build, float lean) => Tool($"icon_tool_mod_{id}", build, lean);

    /// <summary>
    /// The arrow points straight up here, and the mods that use it turn it with a lean of -45. Its
    /// tip is at y 0.32, so additions such as the star of mod 7 go near the upper end.
    /// </summary>
    static void Arrow(Solids s, Ramp glow)
    {
        s.Cone(V(0, -0.28f, 0), V(0, 0.16f, 0), 0.022f, 0.022f, Wood);
        s.Part().Blade(V(0, 0.12f, 0), V(0, 0.32f, 0), V(0, 0, 1), 0.085f, 0.004f, glow).Lit(0.15f);
        foreach (var x in (ReadOnlySpan<float>)[-1, 1])
            s.Part().Blade(V(0, -0.16f, 0), V(x * 0.07f, -0.3f, 0), V(0, 0, 1), 0.02f, 0.05f, glow);
    }

    static void Page(Solids s, Ramp ink, Ramp glow)
    {
        s.Box(V(0, 0, 0), V(0.19f, 0.24f, 0.015f), Bone, 0.02f);
        // The lines of writing stand at y 0.15, 0.05, -0.05 and -0.15. The last one stops at x 0
        // instead of 0.12, like the end of a paragraph.
        for (var i = 0; i < 4; i++)
            s.Part().Cone(V(-0.12f, 0.15f - i * 0.1f, 0.03f), V(i == 3 ? 0 : 0.12f, 0.15f - i * 0.1f, 0.03f), 0.013f, 0.013f, ink).Glow(2);
        s.Part().Ball(V(0.17f, -0.2f, 0.04f), 0.06f, glow).Lit(0.2f);
    }

    static void Ghost(Solids s, Ramp ramp)
    {
        s.Ball(V(0, 0.08f, 0), 0.17f, ramp);
        // The tail narrows from 0.15 to 0.02 and swings to the right, so the ghost seems to float.
        s.Cone(V(0, 0.02f, 0), V(0.08f, -0.26f, 0), 0.15f, 0.02f, ramp).Melt(0.05f);
        // The eyes use the ramp's own first shade, so they suit whatever colour the ghost is
        // given.
        foreach (var x in (ReadOnlySpan<float>)[-0.06f, 0.07f])
            s.Pixels(V(x, 0.11f, 0.2f), ramp[0], 2, 3, 0.4f);
    }

    void ChestIcons()
    {
        // The loop writes chest_icon_0 upwards, and number 5 is written by hand below. ChestLooks
        // may therefore hold at most five looks, or two sprites would claim the same name.
        var looks = Wares.ChestLooks;
        for (var i = 0; i < looks.Length; i++)
        {
            // These variables are new in each round, so the lambdas may keep them. The index is
            // used only in the names, which are formed at once.
            var (_, body, bands, jewel) = looks[i];
            Sprite($"chest_icon_{i}", () => Wares.Icon(s => Wares.Chest(s, body, bands, jewel), 0, 0, 14));
            Sprite($"chest_icon_{i}_open", () => Wares.Icon(s => Wares.Chest(s, body, bands, jewel, 1), 0, 0, 14));
        }
        Sprite("chest_icon_5", () => Wares.Icon(s => Wares.Chest(s, Green, Gold, Yellow), 0, 0, 14));
        Sprite("chest_icon_5_open", () => Wares.Icon(s => Wares.Chest(s, Green, Gold, Yellow, 1), 0, 0, 14));
        // The colours here and in the super version are those of mystery and super_mystery in the
        // list of openings. Change them together, or the icon will not match the chest that opens.
        Sprite("chest_icon_mystery", () => Wares.Icon(
                s =>
                {
                    Wares.Chest(s, Blue, Steel, Yellow);
                    Question(s.At(V(0, -0.02f, 0.3f)));
                },
                0,
                0,
                14
            ));
        Sprite("chest_icon_mystery_super", () => Wares.Icon(
                s =>
                {
                    Wares.Chest(s, Red, Gold, Yellow);
                    Question(s.At(V(0, -0.02f, 0.3f)));
                },
                0,
                0,
                14
            ));
    }
}
