namespace Emberway;

/// <summary>A list of things that happen at one place at once: loot, effects, monsters, dust, a shake, a sound.</summary>
public partial class Spawnables
{
    /// <summary>Moves loot, items, dust and pebbles away from the place.</summary>
    public Vector2 spawnOffset;

    public LootItemChance[] lootItems = [];
    public List<SpawnableBattleEffect> battleEffects = [];
    public List<SpawnableGenEffect> genEffects = [];
    public List<SpawnableStatusEffect> statusEffects = [];

    public List<MonsterSpawnParams> monsterSpawnIDs = [];
    public bool disableMonsterRewards;
    public bool flashMonsterOnAppear;
    public int monsterMinLevel = 1;
    public int monsterMaxLevel = 5;
    public int monsterLevelOffset;
    public int monsterSpawnAmount = 1;

    /// <summary>How far the monsters scatter, each from the one before; 0 puts all on one place.</summary>
    public float monsterSpawnRadius = 1;

    public float monsterSpawnDelay;
    public Vector2 monsterSpawnOffset;
    public GenEffectPoofArgs? monsterSpawnPoof;

    public bool spawnSpecificItem;

    [System.Text.Json.Serialization.JsonIgnore]
    public LootItemSpecificType specificItemType;

    public int specificCount;
    public int specificId;
    public int instaAddItemId = -1;
    public int instaAddItemcount;

    public int largeDustClouds;
    public int pebbles;
    public bool smallScreenShake;
    public bool medScreenShake;
    public bool lgScreenShake;
    public SoundFXType soundEffect;

    public Spawnables Clone() => (Spawnables)MemberwiseClone();

    /// <summary>A copy with entries of its own; only the monsters' poof is shared.</summary>
    public Spawnables CloneIt()
    {
        var copy = Clone();
        copy.lootItems = [.. lootItems.Select(item => item.CloneIt())];
        copy.battleEffects = [.. battleEffects.Select(effect => effect.CloneIt())];
        copy.genEffects = [.. genEffects.Select(effect => effect.CloneIt())];
        copy.statusEffects = [.. statusEffects.Select(effect => effect.CloneIt())];
        copy.monsterSpawnIDs = [.. monsterSpawnIDs.Select(choice => choice.CloneIt())];
        return copy;
    }
}
