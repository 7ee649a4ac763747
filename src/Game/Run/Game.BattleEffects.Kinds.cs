namespace Emberway;

/// <summary>Battle effects that want more than a place, or another one.</summary>
public sealed partial class Game
{
    const float FirstSpike = 1.5f;
    const float BetweenSpikes = 0.1f;

    public static void SpawnChainLightning(Player playerSource, int level, Vector2 startPosition, Vector2 endPosition, Monster? targetMonster, bool fromWeaponSpecial) =>
        battleEffects.Add(new ChainLightning(playerSource, level, startPosition, endPosition, targetMonster, fromWeaponSpecial));

    public static void SpawnLunarBeam(Player playerSource, int level, Vector3 pos, Monster? monster, bool isWeaponSpecial) =>
        battleEffects.Add(new LunarBeam(playerSource, level, pos.Vec2(), monster, isWeaponSpecial));

    public static void SpawnSolarFlare(Player playerSource, Monster targetMonster, int level, bool fromWeaponSpecial) =>
        battleEffects.Add(new SolarFlare(playerSource, targetMonster, level, fromWeaponSpecial));

    public static void SpawnAzure(Player playerSource, int level, bool fromWeaponSpecial) => battleEffects.Add(new Azure(playerSource, level, fromWeaponSpecial));

    public static void SpawnBrillianceMantle(Player playerSource, int level, bool fromWeaponSpecial) => battleEffects.Add(new BrillianceMantle(playerSource, level, fromWeaponSpecial));

    public static void SpawnNightmaresEmbrace(Player playerSource, int level, bool fromWeaponSpecial) => battleEffects.Add(new NightmaresEmbrace(playerSource, level, fromWeaponSpecial));

    public static void SpawnGrandFinaleWeaponSpecial(Player playerSource, int level, bool fromWeaponSpecial) =>
        battleEffects.Add(new GrandFinaleWeaponSpecial(playerSource, level, fromWeaponSpecial));

    public static void SpawnGrandFinaleEnemyEffect(Player playerSource, int level, Monster targetMonster, bool fromWeaponSpecial) =>
        battleEffects.Add(new GrandFinaleEnemyEffect(playerSource, level, targetMonster, fromWeaponSpecial));

    public static void SpawnWildGrowthWeaponSpecial(Player playerSource, int level, bool fromWeaponSpecial) =>
        battleEffects.Add(new WildGrowthWeaponSpecial(playerSource, level, fromWeaponSpecial));

    public static void SpawnWildGrowthEnemyEffect(Player playerSource, int level, Monster targetMonster, bool fromWeaponSpecial) =>
        battleEffects.Add(new WildGrowthEnemyEffect(playerSource, level, targetMonster, fromWeaponSpecial));

    public static void SpawnVigilanteBattleEffect(Player playerSource, int level, Monster targetMonster, bool fromWeaponSpecial) =>
        battleEffects.Add(new VigilanteEffect(playerSource, level, targetMonster, fromWeaponSpecial));

    public static void SpawnEarthRupture(DamageData damage, Player player, Vector2 pos) =>
        battleEffects.Add(new EarthRupture(player, 1, pos, false) { finalDamageData = damage });

    /// <summary>At anybody on the screen; nothing when there is nobody.</summary>
    public static void SpawnArtillery(int level, bool fromWeaponSpecial, DamageData? overrideDamage)
    {
        if (AnyVictim is { } victim)
            battleEffects.Add(new Artillery(player, level, victim, fromWeaponSpecial) { finalDamageData = overrideDamage });
    }

    /// <summary>At anybody on the screen; when there is nobody, it flies straight up the road.</summary>
    public static void SpawnRavenClaw(int level, bool fromWeaponSpecial, DamageData? overrideDamage)
    {
        if (AnyVictim is { } victim)
            battleEffects.Add(new RavenClaw(player, level, victim, fromWeaponSpecial) { finalDamageData = overrideDamage });
        else if (ProjectileManager.CreateProjectile(ProjectileType.RavenClaw, level, player.Transform.Position, player, Vector2.UnitY) is { } bird)
            bird.damageData = overrideDamage ?? bird.damageData;
    }

    static Monster? AnyVictim => ActorFactory.RandomActiveMonsterOnScreen(monster => monster.IsAlive());

    /// <summary>Up the hero's lane, one after the other.</summary>
    public static void SpawnEarthSpikes(Player playerSource, int level, int spikeCount, bool fromWeaponSpecial)
    {
        var places = new List<Vector2>();
        PathFollower.LayPath(playerSource, spikeCount, spikeCount, places, playerSource.finalVelocity + FirstSpike);
        StartRunCR(RaiseSpikesCR(places, place => battleEffects.Add(new EarthSpike(playerSource, level, place, fromWeaponSpecial))));
        Audio.PlaySound(SoundFXType.BattleSpikeAppear);
    }

    static IEnumerator RaiseSpikesCR(List<Vector2> places, Action<Vector2> raise)
    {
        foreach (var place in places)
        {
            raise(place);
            yield return Wait.SecondsWhile(BetweenSpikes, NotPaused);
        }
    }
}
