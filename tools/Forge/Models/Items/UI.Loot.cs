/*
 * Draws the small signs for loot and damage elements, along with a few bars, arrows and ornaments.
 * Loot and Element only add a prefix to the name and pass the build to Sign, which draws it at
 * SignSize through Camera.Fit. LootSigns also calls Elements, so one call adds both sets.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Small signs for lists of loot.</summary>
public sealed partial class UI
{
    const int SignSize = 14;

    void LootSigns()
    {
        Loot("gold", s => Wares.Coin(s, 0));
        Loot("gem", s => Wares.Gem(s, 1, Ice));
        Loot("xp", s => Wares.Star(s, 0.2f, Green, 5, 0.5f));
        Loot("items", s => Wares.Bag(s, Leather, Gold));
        Loot("tools", s => Wares.Boomerang(s, Wood, Red));
        Loot("toolmod", s => Wares.Hammer(s, Steel, Gold));
        Loot("key_item", s => Wares.Key(s, Gold, Red));
        Loot("chest", s => Wares.Chest(s, Wood, Gold, Red));
        // Each gear shape gets a sign under its own name, so a renamed shape also renames its
        // sprite.
        foreach (var shape in GearShapes.All)
            Loot(shape.Name, s => shape.Build(s, Steel));
        // The medium shape is drawn a second time under another name. It is looked up by its text,
        // and First throws if no shape is called "medium".
        Loot("mediumarmor", s => GearShapes.All.First(shape => shape.Name == "medium").Build(s, Steel));

        Elements();
        Sprite("slot_gear_basic", () => Slot(Steel), new Border(5));
        Sprite("icon_attr_increase", () => Arrow(Green));
        Sprite("icon_attr_decrease", () => Arrow(Red, true));
        Sprite("filigree", () =>
            Sign(
                "............................####\n..####.............####...#yyd#\n.#yyyy#####....####lyyy###yd##.\n#yd##yyyyyy####yyyyd##yyyyd#...\n.##..#####dyyyyd####..#####....\n..........######...............",
                ('l', Gold[5]),
                ('y', Gold[4]),
                ('d', Gold[2])
            )
        );
        // The bar and its handle have the same size of 5 by 4 and the same border, so they cover
        // each other exactly when laid on top.
        Sprite("loot_bar", () => new Picture(5, 4).Plate(0, 0, 5, 4, 1, Black[0]).Rect(1, 1, 3, 2, Leather[1]), new Border(2, 1, 2, 1));
        Sprite(
            "loot_bar_handle",
            () => new Picture(5, 4).Plate(0, 0, 5, 4, 1, Gold[0]).Rect(1, 1, 3, 1, Gold[5]).Rect(1, 2, 3, 1, Gold[3]),
            new Border(2, 1, 2, 1)
        );
        Sprite("iap_xp_0", () => Wares.Icon(s => Wares.Star(s, 0.3f, Green, 5, 0.5f)));
        Sprite("icon_skills_1", () => Wares.Icon(s => Wares.Book(s, Blue, sign => Wares.Star(sign, 0.13f, Yellow)), 8));
    }

    void Loot(string name, Action<Solids> build) => Sign("icon_loot_" + name, build);

    /// <summary>
    /// This overload adds a sprite to the atlas, while the one that takes rows of text only returns
    /// a picture.
    /// </summary>
    void Sign(string name, Action<Solids> build) => Sprite(name, () => Camera.Fit(SignSize, 0, 0, build));

    /// <summary>The icons of the damage elements.</summary>
    void Elements()
    {
        // Shapes are picked by position here, the first for physical and the third for weapon. A
        // new order in GearShapes.All would quietly change both signs.
        Element("physical", s => GearShapes.All[0].Build(s, Steel));
        Element("magical", s => Wares.Star(s, 0.2f, Arcane, 4, 0.4f));
        Element("light", s => Wares.Star(s, 0.2f, Yellow, 8, 0.3f));
        Element("darkness", s =>
        {
            s.Ball(V(0, 0, 0), 0.16f, Purple);
            // The black ball is smaller, further forward and moved to the upper right, so a
            // crescent of purple remains at the lower left.
            s.Part().Ball(V(0.07f, 0.05f, 0.1f), 0.11f, Black);
        });
        Element("fire", s =>
        {
            s.Ball(V(0, -0.05f, 0), 0.13f, Fire);
            s.Cone(V(0, -0.02f, 0), V(0.04f, 0.2f, 0), 0.11f, 0.01f, Fire).Melt(0.03f);
        });
        Element("ice", s => Wares.Star(s, 0.2f, Ice, 6, 0.22f));
        Element("lightning", s => Wares.Bolt(s, 1, Shock));
        Element("earth", s =>
        {
            s.Cone(V(-0.06f, -0.12f, 0), V(-0.06f, 0.08f, 0), 0.1f, 0.01f, Wood);
            s.Part().Cone(V(0.06f, -0.12f, 0.05f), V(0.06f, 0.18f, 0.05f), 0.12f, 0.01f, Wood);
        });
        Element("poison", s => Wares.Drop(s, Venom));
        Element("bleed", s => Wares.Drop(s, Red));
        Element("weapon", s => GearShapes.All[2].Build(s, Steel));
    }

    void Element(string name, Action<Solids> build) => Sign("icon_damage_subtype_" + name, build);

    /// <summary>
    /// Only the upward arrow is drawn, and two turns bring its point to the bottom. This way both
    /// directions keep the same shape and outline.
    /// </summary>
    static Picture Arrow(Ramp ramp, bool down = false)
    {
        // Picture coordinates start at the top, so the point at y 1 is the upper end. The shape
        // keeps one pixel free on each side, which Outline needs for its edge.
        var arrow = new Picture(9, 9).Polygon(ramp[4], (4.5f, 1), (8, 4.5f), (1, 4.5f)).Rect(3, 4, 3, 4, ramp[3]).Outline(ramp[0]);
        return down ? arrow.Turned().Turned() : arrow;
    }
}
