namespace Emberway;

/// <summary>Battle effects at work on goblins: what the hero and his gear call up, and what bosses call down on him.</summary>
public sealed class StrikeExhibit : DuelExhibit
{
    const int Level = 5;

    static readonly BattleEffectType[] placed =
    [
        BattleEffectType.Dark,
        BattleEffectType.Explode,
        BattleEffectType.Ice,
        BattleEffectType.LightningBolt,
        BattleEffectType.Meteor,
        BattleEffectType.EarthRupture,
        BattleEffectType.Shock,
        BattleEffectType.LavaGeyser,
        BattleEffectType.Excalibur,
        BattleEffectType.GrandFinale,
        BattleEffectType.EdgeOfDawn,
        BattleEffectType.Sandstorm,
        BattleEffectType.AttackChain_DaggerThrow,
        BattleEffectType.AttackChain_StaffMultishot,
        BattleEffectType.AttackChain_SwordChargedShot,
        BattleEffectType.MegaCool,
    ];

    static readonly Dictionary<string, Action<Player, Monster>> others = new()
    {
        ["EarthSpikes"] = (hero, _) => Game.SpawnEarthSpikes(hero, Level, 5, true),
        ["ChainLightning"] = (hero, goblin) => Game.SpawnChainLightning(hero, Level, hero.HeadPos, goblin.BodyPos.Vec2(), goblin, false),
        ["LunarBeam"] = (hero, goblin) => Game.SpawnLunarBeam(hero, Level, goblin.BodyPos, goblin, false),
        ["SolarFlare"] = (hero, goblin) => Game.SpawnSolarFlare(hero, goblin, Level, false),
        ["Azure"] = (hero, _) => Game.SpawnAzure(hero, Level, false),
        ["BrillianceMantle"] = (hero, _) => Game.SpawnBrillianceMantle(hero, Level, false),
        ["NightmaresEmbrace"] = (hero, _) => Game.SpawnNightmaresEmbrace(hero, Level, false),
        ["GrandFinaleWeaponSpecial"] = (hero, _) => Game.SpawnGrandFinaleWeaponSpecial(hero, 60, true),
        ["WildGrowth"] = (hero, _) => Game.SpawnWildGrowthWeaponSpecial(hero, 60, true),
        ["Vigilante"] = (hero, goblin) => Game.SpawnVigilanteBattleEffect(hero, Level, goblin, true),
        ["Artillery"] = (_, _) => Game.SpawnArtillery(Level, false, null),
        ["RavenClaw"] = (_, _) => Game.SpawnRavenClaw(Level, false, null),
        ["MonsterLightning"] = (hero, goblin) =>
            Game.SpawnEnemyBattleEffect(BattleEffectType.MonsterLightning, 1, goblin, new DamageData { maximumRadius = 1 }, hero.Position),
        ["MonsterLunarBeam"] = (hero, goblin) =>
            Game.SpawnEnemyBattleEffect(BattleEffectType.MonsterLunarBeam, 1, goblin, new DamageData { maximumRadius = 1 }, hero.Position),
    };

    string shown = "";
    float time;

    public override string Kind => "strike";

    public override float Moment => 0.2f;

    public override IEnumerable<string> Names => placed.Select(type => type.ToString()).Concat(others.Keys);

    public override void Show(string name, IReadOnlyList<string> more)
    {
        PutOnRoad();
        shown = name;
        Place(new Vector2(0, 4));
        Place(new Vector2(-0.9f, 3.2f));
        Place(new Vector2(0.9f, 3.6f));
    }

    public override void Tick(float dt)
    {
        var before = time;
        time += dt;
        base.Tick(dt);
        if (before > 0.1f || time <= 0.1f)
            return;
        var (hero, goblin) = (Game.player, ActorFactory.activeMonsterList[0]);
        if (others.TryGetValue(shown, out var call))
            call(hero, goblin);
        else
            Game.SpawnBattleEffect(Enum.Parse<BattleEffectType>(shown), hero, Level, goblin.Position);
    }
}
