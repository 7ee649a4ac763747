using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The rooms behind the merchants' counters, and the counters.</summary>
public sealed class Shops : Atlas
{
    const int Wide = 172;
    const int High = 106;
    const int CounterHigh = 27;

    protected override void Plan()
    {
        Sprite("merchant_bg", Wayside);
        Sprite("merchant_bg_flasks", Flasks);
        Sprite("merchant_bg_gear", Gear);
        Sprite("merchant_bg_pond", Pond);
        Sprite("merchant_counter", () => Counter(Orange, Purple));
        Sprite("merchant_counter_flasks", () => Counter(Green, White));
        Sprite("merchant_counter_gear", () => Counter(Red, Gold));
        Sprite("merchant_counter_pond", () => Counter(Blue, White));
        Sprite("merchant_bg_trader", Carpets);
        Sprite("trade_arrow", () =>
            new Picture(11, 9).Letters(1, 1, "#......\n##.....\n######.\n#######\n######.\n##.....\n#......", ('#', Yellow[4])).Outline(Ink.Black)
        );
    }

    /// <summary>A counter with a cloth hanging down in front.</summary>
    static Picture Counter(Ramp cloth, Ramp stripe) =>
        new Picture(Wide, CounterHigh).Paint(
            (x, y) =>
            {
                if (y < 8)
                    return y < 1 ? Leather[0]
                        : y < 2 ? Wood[5]
                        : y >= 7 ? Leather[0]
                        : ((int)x + (int)y / 3 * 41) % 53 == 0 ? Wood[2]
                        : Wood[(int)y / 3 % 2 == 0 ? 4 : 3];
                var ramp = (int)x / 12 % 2 == 0 ? cloth : stripe;
                var hem = CounterHigh - 4 + 3 * Sin((x % 12 + 0.5f) * PI / 12);
                if (y > hem)
                    return y > hem + 1 ? Leather[1] : Black[0];
                return ramp[
                    y < 10 ? 1
                    : y > hem - 2 ? 2
                    : (int)x % 12 < 3 ? 4
                    : 3
                ];
            }
        );

    /// <summary>A wall of horizontal boards, darker towards the floor.</summary>
    static Picture Room(Ramp wall, Ramp gap)
    {
        var (room, chance) = (new Picture(Wide, High), new Chance(5));
        room.Paint((x, y) => (int)x % 14 == 0 ? gap[0] : wall[y > 74 ? 1 : 2]);
        for (var i = 0; i < 90; i++)
            room.Rect((int)chance.Between(0, Wide), (int)chance.Between(0, High), 1, (int)chance.Between(3, 9), wall[1]);
        return room;
    }

    static void Shelf(Picture room, int x, int y, int width, params Action<Solids>[] goods)
    {
        room.Rect(x, y, width, 3, Wood[4]).Rect(x, y, width, 1, Wood[5]).Rect(x, y + 3, width, 2, Black[0]);
        for (var i = 0; i < goods.Length; i++)
        {
            var thing = Camera.Fit(17, 0, 0, goods[i]);
            room.Stamp(thing, x + (i * 2 + 1) * width / (goods.Length * 2) - thing.Width / 2, y - thing.Height + 2);
        }
    }

    static void Lamp(Picture room, int x, int y)
    {
        room.Where((i, j) => Sqrt(Pow(i - x, 2) + Pow(j - y, 2)) < 15 && ((int)i + (int)j) % 2 == 0, Gold[2]).Rect(x, 0, 1, y - 5, Black[0]);
        room.Stamp(Camera.Fit(15, 0, 0, s =>
            {
                s.Egg(V(0, -0.06f, 0), V(0.13f, 0.17f, 0.12f), Fire).Glow(5);
                s.Part().Drum(V(0, 0.08f, 0), V(0, 0.19f, 0), 0.17f, 0.04f, DarkSteel);
                s.Part().Drum(V(0, -0.27f, 0), V(0, -0.2f, 0), 0.15f, 0.13f, DarkSteel);
            }), x - 7, y - 7);
    }

    static Picture Flasks()
    {
        var room = Room(Green, Black);
        Shelf(room, 3, 66, 50, s => Wares.Flask(s, Fire, 1), s => Wares.Flask(s, Ice, 2), s => Wares.Flask(s, Venom, 1));
        Shelf(room, 119, 66, 50, s => Wares.Bomb(s, Black, Fire), s => Wares.Flask(s, Arcane, 3), s => Wares.Pot(s));
        Lamp(room, 28, 42);
        // A soot stain from an explosion.
        room.Where((x, y) => Sqrt(Pow(x - 126, 2) + Pow((y - 38) * 1.6f, 2)) < 13 + 3 * Sin(x * 1.3f), Black[1]);
        return room;
    }

    static Picture Gear()
    {
        var room = Room(Red, Black);
        Shelf(room, 3, 66, 50, Helmet(Steel, Red), Helmet(Gold, Blue), Helmet(DarkSteel, White));
        Shelf(room, 119, 66, 50, s => Wares.Bow(s, Wood, Red), Shield(Blue), Shield(Green));
        Lamp(room, 144, 42);
        // A mirror for trying on gear.
        return room.Oval(62, 52, 9, 15, Black[0]).Oval(62, 52, 8, 14, Gold[3]).Oval(62, 52, 6, 12, Ice[2]).Oval(60, 48, 2, 5, Ice[4]);

        static Action<Solids> Helmet(Ramp metal, Ramp plume) =>
            s =>
            {
                s.Egg(V(0, 0, 0), V(0.2f, 0.2f, 0.18f), metal);
                s.Part().Box(V(0, -0.03f, 0.16f), V(0.12f, 0.025f, 0.04f), Black);
                s.Part().Cone(V(0, 0.18f, 0), V(-0.08f, 0.32f, -0.06f), 0.05f, 0.07f, plume);
            };

        static Action<Solids> Shield(Ramp field) =>
            s =>
            {
                s.Drum(V(0, 0, 0), V(0, 0, 0.05f), 0.24f, 0.24f, Steel);
                s.Part().Drum(V(0, 0, 0.05f), V(0, 0, 0.07f), 0.18f, 0.18f, field);
                s.Part().Ball(V(0, 0, 0.08f), 0.06f, Gold);
            };
    }

    static Picture Pond()
    {
        var view = new Picture(Wide, High).Steps(0, 0, Wide, 60, 0x2e4c86, 0x3c68a4, 0x5a90c0, 0x8cc0d8, 0xc4e4dc);
        view.Where((x, y) => y is > 46 and < 64 && y > 56 - 7 * Sin(x * 0.04f + 1) - 3 * Sin(x * 0.11f), 0x3f7a74);
        view.Where((x, y) => y is > 52 and < 64 && y > 60 - 5 * Sin(x * 0.06f) - 2 * Sin(x * 0.23f), 0x2d5f58);
        view.Paint(
            (x, y) =>
                y < 62 ? null
                : ((int)x + (int)y * 7) % 23 < 6 && (int)y % 5 == 0 ? Ice[4]
                : Blue[y < 74 ? 4 : 3]
        );
        for (var i = 0; i < 22; i++)
        {
            var (x, tall) = (i * 31 % 46 + (i % 2 == 0 ? 0 : 126), 14 + i * 7 % 15);
            view.Rect(x, 98 - tall, 1, tall + 8, Leaf[i % 3 + 1]);
            if (i % 4 == 0)
                view.Rect(x - 1, 96 - tall, 3, 5, Leather[2]);
        }
        foreach (var (x, y) in ((int, int)[])[(58, 82), (112, 76), (120, 88)])
            view.Oval(x, y, 6, 2, Leaf[3]).Rect(x, y - 1, 2, 1, Pink[4]);
        return view;
    }

    static Picture Wayside()
    {
        var view = new Picture(Wide, High).Steps(0, 0, Wide, 66, 0x3a2f66, 0x5e4280, 0x94568c, 0xcc7484, 0xf0a47c, 0xfcd49c);
        view.Where((x, y) => y > 60 - 8 * Sin(x * 0.035f) - 3 * Sin(x * 0.1f + 2), 0x5a4a78);
        view.Where((x, y) => y > 70 - 5 * Sin(x * 0.05f + 2) - 2 * Sin(x * 0.17f), 0x3d5a54);
        view.Where((x, y) => y > 84 + 2 * Sin(x * 0.08f), 0x2f4a40);
        foreach (var (x, seed, size) in ((int, int, float)[])[(18, 3, 0.9f), (150, 8, 1f), (128, 5, 0.6f)])
        {
            var solids = new Solids(0, 20);
            Oaks.Tree(solids, seed, size * 0.9f, Leaf);
            view.Stamp(Camera.Draw(solids, 120, 140, 60, 132), x - 60, 92 - 132);
        }
        // The trader's donkey.
        var donkey = new Solids(0, 14);
        var d = donkey.At(V(0, 0, 0), Turn(0, -62), 1.15f);
        foreach (var (x, z) in ((float, float)[])[(-0.1f, 0.3f), (0.1f, 0.3f), (-0.1f, -0.3f), (0.1f, -0.3f)])
            d.Part().Cone(V(x, 0, z), V(x, 0.35f, z), 0.045f, 0.06f, GreyFur);
        d.Part().Egg(V(0, 0.5f, 0), V(0.2f, 0.2f, 0.42f), GreyFur);
        d.Part().Cone(V(0, 0.58f, 0.34f), V(0, 0.86f, 0.52f), 0.11f, 0.09f, GreyFur);
        d.Part().Egg(V(0, 0.9f, 0.62f), V(0.1f, 0.11f, 0.2f), GreyFur);
        d.Part().Egg(V(0, 0.85f, 0.78f), V(0.08f, 0.08f, 0.08f), White);
        foreach (var side in (int[])[-1, 1])
        {
            d.Part().Cone(V(side * 0.07f, 0.98f, 0.52f), V(side * 0.13f, 1.24f, 0.46f), 0.045f, 0.02f, GreyFur);
            d.Pixels(V(side * 0.1f, 0.94f, 0.7f), Ink.Black, 1, 2, 0.1f);
            d.Part().Egg(V(side * 0.24f, 0.52f, -0.02f), V(0.12f, 0.16f, 0.2f), side > 0 ? Red : Purple);
        }
        view.Stamp(Camera.Draw(donkey, 80, 70, 40, 60), 90, 34);
        return view;
    }

    /// <summary>Layers of carpets, and lamps of coloured glass.</summary>
    static Picture Carpets()
    {
        var tent = new Picture(Wide, High).Paint(
            (x, y) =>
            {
                var fold = Sin(x * 0.2f + 0.6f * Sin(x * 0.07f));
                var ramp = (int)((x + 0.2f * y) / 20) % 2 == 0 ? Purple : Pink;
                return ramp[
                    fold > 0.5f ? 2
                    : fold > -0.5f ? 1
                    : 0
                ];
            }
        );
        foreach (var (x, y, ramp) in ((int, int, Ramp)[])[(24, 34, Fire), (52, 48, Ice), (122, 44, Venom), (148, 32, Arcane)])
        {
            tent.Where((i, j) => Sqrt(Pow(i - x, 2) + Pow(j - y, 2)) < 12 && ((int)i + (int)j) % 2 == 0, ramp[2]);
            tent.Rect(x, 0, 1, y - 5, Gold[2]).Oval(x + 0.5f, y, 5, 6, Black[0]).Oval(x + 0.5f, y, 4, 5, ramp[3]).Oval(x, y - 1, 2, 2, ramp[5]);
            tent.Rect(x - 2, y - 7, 5, 2, Gold[4]).Rect(x - 1, y + 5, 3, 2, Gold[3]);
        }
        return tent;
    }
}
