using System.Text.Json.Serialization;

namespace Emberway;

public partial class MonsterDef
{
    /// <summary>The guests of special events.</summary>
    public static readonly int[] SPECIAL_EVENT_GIMMICK_IDS = [60, 152, 153, 154, 155];

    [JsonIgnore]
    public Dictionary<DamageElement, float> _damageModifiers = [];

    [JsonIgnore]
    public MonsterAnimations? cachedAnims;

    public string Name => Game.TEXT($"enemy_name_{id}");

    public string Description => Game.TEXT($"enemy_desc_{id}");

    public string IconSmall => $"icon_monster_s_{id}";

    public string IconLarge => $"icon_monster_l_{id}";

    public string SubTitle => $"{Game.TEXT("enemy_family_" + type.ToString().ToLowerInvariant())} {Game.TEXT("enemy_subtype_" + subtype.ToString().ToLowerInvariant())}";

    public string FoundIn => AreasExtensions.Name((int)foundIn);

    /// <summary>How often its kill rolls for droplets: the rarer, the oftener.</summary>
    public int DropletRolls => rarity is >= MonsterRarity.Basic and <= MonsterRarity.Boss ? (int)rarity + 2 : 0;

    public void Init()
    {
        _damageModifiers = [];
        foreach (var modifier in damageModifiers ??= [])
            _damageModifiers.TryAdd(modifier.damageType, modifier.amount);
    }

    public float GetDamageModifier(DamageElement element) => _damageModifiers.GetValueOrDefault(element);

    /// <summary>Its clips, which all monsters of the kind share. They are read when the first one comes and let go after the run.</summary>
    public MonsterAnimations? GetAnims()
    {
        if (cachedAnims is not null)
            return cachedAnims;
        cachedAnims = Game.LoadRes<MonsterAnimations>($"MonsterAnims/MonsterAnim_{id}");
        cachedAnims?.Init();
        return cachedAnims;
    }

    public void UnloadDependencies()
    {
        Game.UnloadRes(cachedAnims);
        cachedAnims = null;
    }
}
