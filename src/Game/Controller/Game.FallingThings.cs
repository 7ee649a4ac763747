namespace Emberway;

/// <summary>The values for a boss's falling eggs.</summary>
public sealed class EggFallArgs
{
    public GenEffectType egg = GenEffectType.SnakeEgg;
    public GenEffectType shadow = GenEffectType.MediumShadow;

    /// <summary>Seconds.</summary>
    public float shadowShowTime = 0.6f;
    public float fallTime = 1;

    /// <summary>The distance between the shadow and the place where the egg lands.</summary>
    public float spawnPosY;
}

/// <summary>Rocks and eggs that fall onto the lanes. A shadow shows where they will land.</summary>
public sealed partial class Game
{
    const int MostRocks = 2;
    const float RockPause = 0.2f;
    const float RockFall = 0.8f;
    const float RockRadius = 0.5f;

    public static GenEffect CreateRandomRock(Vector2 position) => CreateGenEffect(position, GenEffectDef.rockTypes.RandElement());

    /// <summary>Blocks one or two lanes at once, so that there is always a free one; a single random rock never uses the right lane.</summary>
    public static IEnumerator FallingRocksCR(Func<bool, DamageData> getDamageDataFunc, bool canBlock, Monster monster)
    {
        player.GetPlayerLanePositions(out var left, out var center, out var right);
        var lanes = ((Vector3[])[left, center, right]).Where(_ => Utils.Random.Bool()).Take(MostRocks).ToList();
        if (lanes.Count == 0)
            lanes.Add(Utils.Random.Bool() ? left : center);
        foreach (var lane in lanes)
        {
            Routines.Start(FallingRockCR(lane.Vec2().AddY(-0.5f), monster, getDamageDataFunc(canBlock), RockPause), null, RoutineScope.Fight);
            yield return Wait.SecondsWhile(RockPause, NotPaused);
        }
    }

    public static IEnumerator FallingRockCR(Vector2 landingPos, Monster caster, DamageData damageData, float shadowSpawnWaitTime)
    {
        Living<GenEffect> shadow = CreateGenEffect(landingPos, GenEffectType.MediumShadow);
        yield return Wait.SecondsWhile(shadowSpawnWaitTime, NotPaused);
        var top = new Vector2(landingPos.X, CameraController.Max.Y + 1);
        Living<GenEffect> rock = CreateRandomRock(top);
        yield return FallCR(rock, top, landingPos.AddY(1), RockFall);
        if (rock.Value is { } landed)
        {
            var place = landed.Transform.Position.Vec2();
            DamagePlayersInRadius(place, RockRadius, caster, damageData);
            ShakeGround(place);
        }
        yield return Wait.SecondsWhile(0.3f, NotPaused);
        GenEffect.IfNotNullKill(ref rock);
        GenEffect.IfNotNullKill(ref shadow);
    }

    /// <summary>The monster in the egg fights for the boss. Without a living boss the egg is empty.</summary>
    public static IEnumerator FallingMonsterEggCR(Vector2 landingPos, EggFallArgs args, int monsterIdToSpawn, int monsterLevel)
    {
        Living<GenEffect> shadow = CreateGenEffect(landingPos, args.shadow);
        yield return Wait.SecondsWhile(args.shadowShowTime, NotPaused);
        var top = new Vector2(landingPos.X, CameraController.Max.Y + 1);
        Living<GenEffect> egg = CreateGenEffect(top, args.egg);
        yield return FallCR(egg, top, landingPos.AddY(args.spawnPosY), args.fallTime);
        if (egg.Value is { } landed)
        {
            var place = landed.Transform.Position;
            ShakeGround(place.Vec2());
            if (currentBoss.OrNone()?.monster.IsAlive() == true && Def.MonsterDefs.GetDefOfId(monsterIdToSpawn) is { } def)
                ActorFactory.CreateMonster(def, monsterLevel, player.OrNone()?.currentArea?.id ?? -1, place, disableRewards: true, canBeElite: false);
        }
        GenEffect.IfNotNullKill(ref egg);
        GenEffect.IfNotNullKill(ref shadow);
    }

    static IEnumerator FallCR(Living<GenEffect> thing, Vector2 from, Vector2 to, float time)
    {
        var curve = Def.curves.bulgeOut;
        for (var passed = 0f; passed < time && thing.Value is { } falling; )
        {
            if (NotPaused())
            {
                passed += dt;
                falling.Transform.Position = new Vector3(Vector2.Lerp(from, to, curve.Evaluate(Math.Clamp(passed / time, 0, 1))), 0);
            }
            yield return null;
        }
    }

    static void ShakeGround(Vector2 place)
    {
        CameraController.CameraShake(0.1f, 0.25f);
        CreateLargeDustParticles(3, place, place.AddY(1), 0.5f);
        CreateRandomPebble(new Vector3(place, 0), 3);
    }
}
