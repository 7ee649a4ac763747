using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>All monster definitions. Ids from 1000 up are companions, turrets and other summoned creatures.</summary>
public sealed class MonsterDefs : OrvData
{
    public const int LIL_GOB_ID = 0;
    public const int RUFFIAN_ID = 1;
    public const int BRUISER_ID = 8;
    public const int ID_GOBLIN_QUEEN = 10;
    public const int ID_REAPER = 20;
    public const int ID_BAT = 35;
    public const int ID_ONE_TOOTH = 87;
    public const int ID_MANDORAS = 88;
    public const int ID_GOLD_SLIME = 99;
    public const int ID_CRUEL_DRAGON = 107;
    public const int ID_RUIN_DRAGON = 108;
    public const int ZARU_ID = 119;
    public const int MINI_BUDDY_START_ID = 1000;
    public const int SNAKE_TURRET = 1005;
    public const int ID_SNAKE = 1006;

    public bool useDeathFlicker = true;
    public float deathFlickerTime = 0.3f;
    public float deathFlickerTotalTime = 2;
    public float deathStartFlickerDelay = 1;
    public List<MonsterDef> monsterDefs = [];

    [JsonIgnore]
    public Dictionary<int, MonsterDef> monsterDefDic = [];

    protected override void OnEnable()
    {
        foreach (var def in monsterDefs)
            def.Init();
        monsterDefDic = monsterDefs.FirstBy(def => def.id);
    }

    public MonsterDef? GetDefOfId(int id) => monsterDefDic.GetValueOrDefault(id);
}
