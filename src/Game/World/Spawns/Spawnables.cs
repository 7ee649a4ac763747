namespace Emberway;

/// <summary>Things that happen at one place at once: loot, effects, monsters, dust, a shake, a sound.</summary>
public partial class Spawnables
{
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
    public float monsterSpawnRadius = 1;
    public float monsterSpawnDelay;
    public Vector2 monsterSpawnOffset;
    public GenEffectPoofArgs? monsterSpawnPoof;
    public bool spawnSpecificItem;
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
}
