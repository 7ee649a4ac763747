/*
 * Sets off one battle effect among three goblins, shortly after the scene has started. The names
 * come from two tables: a list of effect types that one general call can spawn, and a dictionary
 * of calls for effects that need arguments of their own. Show sets up the scene and keeps the
 * name; Tick looks it up in the dictionary, falls back on the general call, and does so in a
 * single step, so the effect is seen once from its beginning.
 */
namespace Emberway;

/// <summary>Battle effects on goblins: those of the hero and gear, and those with which bosses attack the hero.</summary>
public sealed class StrikeExhibit : DuelExhibit
{
    const int Level = 5;

    /// <summary>
    /// For these a type, the hero, a level and a place are enough. Their names are turned back into
    /// enum members in Tick, so an effect that needs a target or further settings belongs in the
    /// dictionary below.
    /// </summary>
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
        BattleEffectType.RisingSerpents,
        BattleEffectType.TombstoneRupture,
    ];

    /// <summary>
    /// Each entry wraps a call with its own arguments, so that Tick can treat them alike and pass
    /// just the hero and a goblin; an underscore marks what an entry doesn't use. The keys needn't
    /// be names of effect types. Tick searches here first, so a key that also stood in the list
    /// above would take precedence over it.
    /// </summary>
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
        ["BlackHole"] = (hero, _) => Game.SpawnBlackHole(hero, Level, false, null),
        ["Quake"] = (hero, _) => Game.SpawnQuake(hero, Level, 8, false),
        ["Tombstones"] = (hero, _) => Game.SpawnTombstone(hero, Level, 6, false),
        ["StaticShock"] = (hero, _) => Game.SpawnStaticShock(hero, Level, false),
        ["SpikedShield"] = (hero, _) => Game.SpawnSpikeShield(hero, Level, false),
        ["ShadowSoldier"] = (hero, goblin) => Game.SpawnBattleEffect(BattleEffectType.ShadowSoldier, hero, Level, goblin.Position, target: goblin),
        ["FinalBough"] = (_, _) => Game.SpawnFinalBough(Level),
        ["EndlessStrikes"] = (hero, goblin) => Game.SpawnEndlessStrikes(hero, goblin, Level, false),
        ["FrostArmor"] = (hero, _) => hero.AddOrbitingArmor(OrbitingArmorType.FrostArmor, Level, GenEffectType.FrostArmorMed, 25, 4, false, -1, 0.25f, 1),
        ["RadianceArmor"] = (hero, _) =>
            hero.AddOrbitingArmor(OrbitingArmorType.RadianceArmor, Level, GenEffectType.RadianceCrystal, 25, 2, false, 3, 0.25f, 1),
        ["BladeArmor"] = (hero, _) => hero.AddOrbitingArmor(OrbitingArmorType.BladeArmor, Level, GenEffectType.BladeArmor, 1, 3, false, -1, 0.25f, 1),
        ["FireArmor"] = (hero, _) => hero.AddOrbitingArmor(OrbitingArmorType.FireArmor, Level, GenEffectType.FireArmor, 3, 5, false, -1, 0.25f, 1),
        ["GhostSword"] = (hero, _) => hero.AddPerkBuddy(new GhostSword(hero, Game.Def.ghostSwordSettings)),
        ["Ghoul"] = (hero, _) => hero.AddPerkBuddy(new Ghoul(hero, Game.Def.ghoulSettings, Level)),
        ["LastBreath"] = (hero, _) => Game.StartLastBreathEffect(hero),
        ["RavenClaw"] = (_, _) => Game.SpawnRavenClaw(Level, false, null),
        ["MonsterLightning"] = (hero, goblin) =>
            Game.SpawnEnemyBattleEffect(BattleEffectType.MonsterLightning, 1, goblin, new DamageData { maximumRadius = 1 }, hero.Position),
        ["MonsterLunarBeam"] = (hero, goblin) =>
            Game.SpawnEnemyBattleEffect(BattleEffectType.MonsterLunarBeam, 1, goblin, new DamageData { maximumRadius = 1 }, hero.Position),
    };

    string shown = "";
    /// <summary>
    /// Seconds since the first tick, needed only to find the step in which the effect is due.
    /// </summary>
    float time;

    public override string Kind => "strike";

    public override float Moment => 0.2f;

    public override IEnumerable<string> Names => placed.Select(type => type.ToString()).Concat(others.Keys);

    public override void Show(string name, IReadOnlyList<string> more)
    {
        PutOnRoad();
        shown = name;
        // The goblin straight ahead is placed first, because Tick aims at the first active
        // monster. The other two stand nearer and to the sides, within reach of effects that
        // spread.
        Place(new Vector2(0, 4));
        Place(new Vector2(-0.9f, 3.2f));
        Place(new Vector2(0.9f, 3.6f));
    }

    public override void Tick(float dt)
    {
        var before = time;
        time += dt;
        // The scene is ticked before the effect is spawned, so the list of monsters on screen is
        // up to date when an effect looks for targets.
        base.Tick(dt);
        // Only the step that crosses 0.1 seconds gets past this line. With steps of 0.04, the one
        // from 0.08 to 0.12 does, and the next, which starts at 0.12, returns.
        if (before > 0.1f || time <= 0.1f)
            return;
        var (hero, goblin) = (Game.player, ActorFactory.activeMonsterList[0]);
        // Names from the list of types aren't keys here and go to the general call. A name that is
        // in neither table and isn't an effect type makes Enum.Parse throw.
        if (others.TryGetValue(shown, out var call))
            call(hero, goblin);
        else
            Game.SpawnBattleEffect(Enum.Parse<BattleEffectType>(shown), hero, Level, goblin.Position);
    }
}
