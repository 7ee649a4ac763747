namespace Emberway;

/// <summary>
/// Droplets in front of the hero: every type side by side, a burst of the types in MORE, a find of each rarity, or the hero holding up a key or a
/// tool.
/// </summary>
public sealed class LootExhibit : LiveExhibit
{
    const int Columns = 7;

    static readonly LootItemTypes[] usual =
    [
        LootItemTypes.goldDroplet,
        LootItemTypes.goldDroplet,
        LootItemTypes.smDropletHP,
        LootItemTypes.lgDropletEXP,
        LootItemTypes.smDropletSuper,
    ];

    static readonly Dictionary<string, Action<IReadOnlyList<string>>> scenes = new()
    {
        ["all"] = _ => LineUp(),
        ["burst"] = more => Array.ForEach(more.Count > 0 ? [.. more.Select(Enum.Parse<LootItemTypes>)] : usual, type => Game.CreateDroplet(Ahead, type)),
        ["gear"] = _ => OfEachRarity(type => Game.CheckServerForGearDrop(Ahead, type, -1, ignoreLvlOffset: false, fromLevelUp: false)),
        ["chests"] = _ => OfEachRarity(type => Game.CheckServerForChestDrop(Ahead, type, -1, ignoreLvlOffset: false, fromLevelUp: false)),
        ["item"] = _ => Drop(LootItemSpecificType.Item, ItemDef.MEGA_BOMB_DEF_ID),
        ["key"] = _ => Drop(LootItemSpecificType.KeyItem, KeyItemDef.DUNGEON_KEY_ID),
        ["tool"] = _ => Drop(LootItemSpecificType.Tool, ToolDef.BOOMERANG_ID),
    };

    public override string Kind => "loot";

    public override IEnumerable<string> Names => scenes.Keys;

    static Vector3 Ahead => Game.player.Transform.Position.ModY(2.5f);

    public override void Show(string name, IReadOnlyList<string> more)
    {
        StandAlone([]);
        scenes[name](more);
    }

    static void OfEachRarity(Action<LootItemTypes> drop)
    {
        for (var type = LootItemTypes.gearCommon; type <= LootItemTypes.gearLegendary; type++)
            drop(type);
    }

    static void Drop(LootItemSpecificType type, int id) =>
        Game.CheckServerForSpecificDrop(
            Ahead,
            new Item
            {
                useSpecificType = true,
                specificType = type,
                specificId = id,
            },
            instaGrab: false,
            forceShow: false
        );

    /// <summary>All types, then the gear and the chests of each rarity.</summary>
    static void LineUp()
    {
        ScreenHUD.instance?.InsistOnElementBits(ScreenHUD.SHOW_NOTHING);
        var shown = new List<LootDroplet>();
        foreach (var def in Game.Def.dropletDefs.data.Where(def => def.idleClip is not null))
            shown.Add(Game.CreateDroplet(default, def.currentDropType)!);
        var gear = DefManager.GetAllGearDefs().Where(def => def.subtype != GearSubtype.Hair).DistinctBy(def => (def.type, def.subtype)).ToList();
        for (var i = 0; i < gear.Count; i++)
            shown.Add(Game.CreateGearDroplet(default, DefManager.GenerateGearInstance(gear[i], (Rarity)(i % 5), 1), -1)!);
        for (var id = 0; id < 5; id++)
            shown.Add(Game.CreateChestDroplet(default, LootFinder.MakeChest(id, -1, false), -1)!);
        for (var i = 0; i < shown.Count; i++)
        {
            shown[i].Hold();
            shown[i].Transform.Position = Ahead + new Vector3(0.72f * (i % Columns - Columns / 2), 3.6f - 0.66f * (i / Columns), 0);
        }
    }
}
