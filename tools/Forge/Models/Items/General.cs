/*
 * Pairs sprite names with small pictures of currencies, relics, stars and the fair. Plan gives
 * Sprite a name and a function that renders the model, either through Camera.Fit with a stated
 * size or through Wares.Icon. Many of the models come from Wares; the lantern and the amulet are
 * built here.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Small signs that stand beside numbers.</summary>
public sealed class General : Atlas
{
    const int Size = 12;
    const int TabIcon = 19;

    protected override int Width => Size;
    protected override int Height => Size;

    protected override void Plan()
    {
        Sign("icon_coin_s", s => Wares.Coin(s, 0));
        Sign("icon_gem_s", s => Wares.Gem(s, 1, Ice));
        Sign("icon_energy_s", s => Wares.Bolt(s, 1, Yellow));
        Sign("icon_xp_s", s => Wares.Star(s, 0.2f, Green, 5, 0.5f));
        Sign("icon_relics_s", Amulet);
        Sprite("icon_relics", () => Wares.Icon(Amulet));
        Sprite("star_lg", () => Wares.Icon(s => Wares.Star(s, 0.3f, Gold)));
        Sprite("star_lg_empty", () => Wares.Icon(s => Wares.Star(s, 0.3f, Black)));
        Sprite("icon_ad", () => Wares.Icon(Lantern));
        Sign("icon_currency_christmas", Wares.Gift);
        Sign("icon_currency_spring", Wares.Seed);
        // The icon on the tab of the fair.
        Sprite("icon_events", () => Camera.Fit(TabIcon, 0, 10, UI.Tent));
        // The gift and the seed serve twice, as currency signs at 12 and here at 19, so a change
        // to either model in Wares shows at both sizes.
        Sprite("icon_events_gift", () => Camera.Fit(TabIcon, 0, 0, Wares.Gift));
        Sprite("icon_events_seed", () => Camera.Fit(TabIcon, 0, 0, Wares.Seed));
    }

    /// <summary>
    /// Fits the model to Size, the same 12 that Width and Height return. Sprites that need another
    /// size have to go round this method.
    /// </summary>
    void Sign(string name, Action<Solids> build) => Sprite(name, () => Camera.Fit(Size, 0, 0, build));

    /// <summary>A magic lantern that projects pictures at the fair.</summary>
    static void Lantern(Solids s)
    {
        s.Box(V(-0.12f, -0.05f, 0), V(0.17f, 0.13f, 0.12f), Leather, 0.03f);
        s.Part().Box(V(-0.12f, -0.2f, 0), V(0.19f, 0.025f, 0.14f), Gold);
        s.Part().Ball(V(-0.13f, -0.05f, 0.12f), 0.06f, Fire).Glow(3);
        s.Part().Cone(V(-0.14f, 0.08f, 0), V(-0.14f, 0.2f, 0), 0.04f, 0.04f, DarkSteel);
        s.Drum(V(-0.14f, 0.2f, 0), V(-0.14f, 0.24f, 0), 0.08f, 0.05f, DarkSteel);
        s.Part().Drum(V(0.04f, -0.04f, 0), V(0.12f, -0.04f, 0), 0.07f, 0.09f, Gold);
        // The beam begins at x = 0.13, just past the end of the lens at 0.12, and widens from 0.05
        // to 0.17. It is light, so it glows and casts no shadow.
        s.Part().Cone(V(0.13f, -0.04f, 0), V(0.32f, -0.04f, 0), 0.05f, 0.17f, Yellow).Glow(5).NoShadow();
    }

    /// <summary>
    /// Drawn both as the sign of 12 and as the larger relics icon, so its details have to stay
    /// coarse enough for the small one.
    /// </summary>
    static void Amulet(Solids s)
    {
        s.Hoop(V(0, 0.05f, 0), 0.14f, 0.035f, Gold, Turn(90));
        s.Part().Ball(V(0, -0.13f, 0.03f), 0.075f, Red);
    }
}
