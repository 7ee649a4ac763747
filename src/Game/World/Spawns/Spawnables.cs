/*
 * Sets off a configured bundle at one spot, for example when a Breakable breaks. Spawn works
 * through loot, effects, monsters, items, dust, pebbles, shake and sound in turn, and empty lists
 * or zero counts leave their part out. Firing doesn't change the bundle's own fields, so one
 * definition can serve many times. Loot passes through the shared Game.currentRewards, while
 * monsters wait in a routine for their delay.
 */
namespace Emberway;

/// <summary>A bundle of things that are spawned or triggered together at one place: loot, effects, monsters, dust, a camera shake, a sound.</summary>
public class Spawnables
{
    /// <summary>The offset of loot, items, dust and pebbles from the place.</summary>
    public Vector2 spawnOffset;

    public LootItemChance[] lootItems = [];
    public List<SpawnableBattleEffect> battleEffects = [];
    public List<SpawnableGenEffect> genEffects = [];
    public List<SpawnableStatusEffect> statusEffects = [];

    /// <summary>
    /// The candidates, of which one is picked for each call of Spawn; with an empty list no
    /// monsters come.
    /// </summary>
    public List<MonsterSpawnParams> monsterSpawnIDs = [];
    public bool disableMonsterRewards;
    public bool flashMonsterOnAppear;
    public int monsterMinLevel = 1;
    public int monsterMaxLevel = 5;
    public int monsterLevelOffset;
    /// <summary>
    /// How many monsters of the one picked kind appear.
    /// </summary>
    public int monsterSpawnAmount = 1;

    /// <summary>The random distance of each monster from the previous one; 0 puts all monsters at the same place.</summary>
    public float monsterSpawnRadius = 1;

    public float monsterSpawnDelay;
    /// <summary>
    /// Replaces spawnOffset for the monsters; the two aren't added.
    /// </summary>
    public Vector2 monsterSpawnOffset;
    public GenEffectPoofArgs? monsterSpawnPoof;

    /// <summary>
    /// Turns on the drop described by specificItemType, specificCount and specificId.
    /// </summary>
    public bool spawnSpecificItem;

    /// <summary>
    /// The JSON serializer skips this field, so it keeps its default unless code sets it.
    /// </summary>
    [System.Text.Json.Serialization.JsonIgnore]
    public LootItemSpecificType specificItemType;

    public int specificCount;
    public int specificId;
    /// <summary>
    /// -1 stands for no item; instaAddItemcount must be above 0 as well.
    /// </summary>
    public int instaAddItemId = -1;
    public int instaAddItemcount;

    public int largeDustClouds;
    public int pebbles;
    public bool smallScreenShake;
    public bool medScreenShake;
    public bool lgScreenShake;
    public SoundFXType soundEffect;

    /// <summary>
    /// A shallow copy: the lists and their entries are shared with this bundle, so a change to them
    /// shows in both.
    /// </summary>
    public Spawnables Clone() => (Spawnables)MemberwiseClone();

    /// <summary>A copy with its own entries; only the monsters' spawn effect is shared.</summary>
    public Spawnables CloneIt()
    {
        // The shallow copy brings the plain values along. A new field that holds a list needs its
        // own line below, or both bundles would share it.
        var copy = Clone();
        copy.lootItems = [.. lootItems.Select(item => item.CloneIt())];
        copy.battleEffects = [.. battleEffects.Select(effect => effect.CloneIt())];
        copy.genEffects = [.. genEffects.Select(effect => effect.CloneIt())];
        copy.statusEffects = [.. statusEffects.Select(effect => effect.CloneIt())];
        copy.monsterSpawnIDs = [.. monsterSpawnIDs.Select(choice => choice.CloneIt())];
        return copy;
    }

    const float DustRadius = 1;
    const float DustSpeed = 30;
    const float DustDeceleration = 0.8f;

    /// <summary>
    /// The place is offset in three ways: loot, items, dust and pebbles by spawnOffset, monsters by
    /// monsterSpawnOffset, and each effect by its own offset from the bare position.
    /// </summary>
    public void Spawn(Vector3 spawnPos, int areaId)
    {
        var offsetPos = Beside(spawnPos, spawnOffset);
        DropLoot(offsetPos, areaId);
        PlayEffects(spawnPos);
        if (monsterSpawnIDs.Count > 0)
            CallMonsters(Beside(spawnPos, monsterSpawnOffset), areaId);
        GiveItems(offsetPos);
        if (largeDustClouds > 0)
            Game.CreateLargeDustParticles(largeDustClouds, Flat(offsetPos), Flat(offsetPos) - Vector2.UnitY, DustRadius, DustSpeed, DustDeceleration, true);
        if (pebbles > 0)
            Game.CreateRandomPebble(offsetPos, pebbles);
        Shake();
        Audio.PlaySound(soundEffect);
    }

    static Vector3 Beside(Vector3 point, Vector2 offset) => new(point.X + offset.X, point.Y + offset.Y, 0);

    static Vector2 Flat(Vector3 point) => new(point.X, point.Y);

    void DropLoot(Vector3 place, int areaId)
    {
        if (lootItems.Length == 0)
            return;
        // One entry is picked by weight, and its count then repeats that same entry: a count of 3
        // adds three items made from it.
        var chosen = lootItems[Utils.Array.Weights([.. lootItems.Select(item => item.weight)])];
        for (var i = 0; i < chosen.count; i++)
            Game.currentRewards.Add(chosen.ToItem());
        // The list belongs to the whole game, so rewards that were waiting in it count here too.
        if (Game.currentRewards.Count > 0)
            Game.ProcessLootDrops(place, areaId, ignoreLevelOffset: false, fromLevelUp: false);
    }

    void PlayEffects(Vector3 spawnPos)
    {
        var player = Game.player.OrNone();
        // An effect with level 7 and no flag uses 7; with level 0 it uses the hero's level, or 1
        // when there is no hero.
        foreach (var effect in battleEffects)
            Game.SpawnBattleEffect(
                effect.type,
                player,
                effect.playerLevel || effect.level == 0 ? player?.GetLevel() ?? 1 : effect.level,
                Beside(spawnPos, effect.positionOffset)
            );
        // Even an attached effect is created at the bundle's place; without a hero it has nothing
        // to follow.
        foreach (var effect in genEffects)
            Game.CreateGenEffect(Flat(spawnPos) + effect.positionOffset, effect.type, followTransform: effect.attachToPlayer ? player?.Transform : null);
        foreach (var effect in statusEffects)
            effect.AddTo(player);
    }

    void CallMonsters(Vector3 place, int areaId)
    {
        // Kind and level are drawn once, before the delay, so the whole group shares them.
        var choice = MonsterSpawnParams.GetRandomSpawnParam(monsterSpawnIDs);
        var level = MonsterSpawnParams.GetMonsterSpawnLevel(monsterMinLevel, monsterMaxLevel, monsterLevelOffset);
        // An ID of -1 is a valid choice that means no monster; an ID without a definition also
        // ends here.
        if (choice.monsterID == -1 || Game.Def.MonsterDefs.monsterDefDic.GetValueOrDefault(choice.monsterID) is not { } def)
            return;
        // Tied to the run, so that delayed monsters don't appear in the next one.
        Routines.After(monsterSpawnDelay, () => PlaceMonsters(def, choice, level, place, areaId), null, RoutineScope.Run);
    }

    void PlaceMonsters(MonsterDef def, MonsterSpawnParams choice, int level, Vector3 place, int areaId)
    {
        for (var i = 0; i < monsterSpawnAmount; i++)
        {
            // The place is overwritten, so the group wanders from monster to monster. The section
            // is looked up again for each step, and where there is none the place stays as it was.
            if (monsterSpawnRadius > 0)
                place = Map.GetCurrentSection(place)?.GetRandomSpawnPosition(place, monsterSpawnRadius) ?? place;
            var monster = Game.SpawnEnemy(def, place, level, areaId, choice.alternateStateDef, true, disableMonsterRewards, choice.alternatePalette);
            // Without a monster there is nothing to flash, but the next one still starts from the
            // place just drawn.
            if (!monster.Exists())
                continue;
            if (flashMonsterOnAppear)
                Flash(monster);
            if (monsterSpawnPoof is { countMax: > 0 })
                Game.CreateGenEffectCirclePoof(Flat(monster.Transform.Position), monsterSpawnPoof);
        }
    }

    static void Flash(Component monster)
    {
        if (monster.Object.GetInChildren<SpriteRenderer>() is not { } renderer)
            return;
        var flash = new OrvSprite();
        flash.Init(renderer);
        Routines.Start(FlashCR(flash), monster.Object);
    }

    static IEnumerator FlashCR(OrvSprite flash)
    {
        var args = Game.Def.onShowHighlight;
        flash.Highlight(args);
        // Runs on past zero so that the highlight is also applied once its time is up. With a time
        // of 0.5 and steps of 0.25, the loop applies it at 0.5, 0.25 and 0, and the line after the
        // loop does so a last time.
        for (var left = args.time; left > -Clock.StepLength; left -= Game.dt)
        {
            flash.Apply();
            yield return null;
        }
        flash.Apply();
    }

    /// <summary>
    /// The two ways are independent and can both happen: the specific item drops at the place, the
    /// other is added without one.
    /// </summary>
    void GiveItems(Vector3 place)
    {
        if (spawnSpecificItem)
            Game.CheckServerForSpecificDrop(
                place,
                new Item
                {
                    useSpecificType = true,
                    specificType = specificItemType,
                    specificCount = specificCount,
                    specificId = specificId,
                },
                instaGrab: false,
                forceShow: false
            );
        if (instaAddItemcount > 0 && instaAddItemId != -1)
            Game.AddItemAtOnce(instaAddItemId, instaAddItemcount);
    }

    /// <summary>Triggers a single camera shake, the weakest of those requested.</summary>
    void Shake()
    {
        if (smallScreenShake)
            CameraController.ScreenShake(CameraShakeType.Small);
        else if (medScreenShake)
            CameraController.ScreenShake(CameraShakeType.Medium);
        else if (lgScreenShake)
            CameraController.ScreenShake(CameraShakeType.Large);
    }
}
