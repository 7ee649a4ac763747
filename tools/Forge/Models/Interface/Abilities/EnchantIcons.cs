using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>The icons of enchantments: the ability's scene on a gold coin, and a sign for what the enchantment improves.</summary>
public sealed class EnchantIcons : Atlas
{
    const string Stronger = "...#...\n..#l#..\n.#lgg#.\n#lgggg#\n##ggg##\n.#ggg#.\n.#####.";
    const string Surer = "...#...\n..#l#..\n.##l##.\n#llllg#\n.##g##.\n..#g#..\n...#...";

    /// <summary>For each enchantment its ability, and whether it adds something new instead of strengthening the ability.</summary>
    static readonly (int Id, int Ability, bool Surer)[] all =
    [
        (1, 6, false),
        (2, 6, true),
        (3, 3, false),
        (4, 3, true),
        (5, 16, false),
        (6, 16, true),
        (7, 14, false),
        (8, 14, true),
        (9, 13, false),
        (10, 11, false),
        (11, 4, false),
        (12, 4, true),
        (13, 20, false),
        (14, 19, false),
        (15, 18, false),
        (16, 21, false),
        (17, 1, false),
        (18, 1, true),
        (19, 7, false),
        (20, 17, false),
        (21, 8, false),
        (22, 12, false),
        (23, 22, false),
        (24, 10, false),
        (25, 10, true),
        (26, 2, false),
        (27, 0, false),
        (28, 5, true),
        (29, 9, false),
        (30, 15, false),
        (31, 5, false),
        (32, 7, true),
        (33, 3, false),
        (34, 9, true),
        (35, 0, true),
        (36, 15, true),
        (37, 17, false),
        (38, 17, true),
        (39, 19, true),
        (40, 19, false),
        (41, 21, false),
        (42, 21, true),
        (43, 22, false),
        (44, 22, true),
        (45, 12, true),
    ];

    public override string Name => "Enchant";

    public override IEnumerable<Type> Uses => [typeof(AbilityScenes)];

    protected override void Plan()
    {
        foreach (var (id, ability, surer) in all)
            Sprite($"enchant_icon_{id}", () =>
                Coin(AbilityScenes.Paint(AbilityScenes.All.Concat(AbilityScenes.Spells).First(scene => scene.Id == ability)), surer)
            );
    }

    static Picture Coin(Picture scene, bool surer)
    {
        const float middle = AbilityScenes.Size / 2f;
        scene
            .Where((x, y) => (x - middle) * (x - middle) + (y - middle) * (y - middle) > 10.2f * 10.2f, Ink.None)
            .Ring(middle, middle, 11, 9.2f, Gold[4])
            .Ring(middle, middle, 9.3f, 8.3f, Gold[0]);
        scene.Where((x, y) => x + y > 30 && scene[(int)x, (int)y] == Gold[4], Gold[3]).Outline(Gold[0]);
        return scene.Letters(
            17,
            17,
            surer ? Surer : Stronger,
            ('#', surer ? Navy[0] : Green[0]),
            ('l', surer ? White[5] : Green[5]),
            ('g', surer ? Blue[5] : Green[4])
        );
    }
}
