namespace Emberway;

/// <summary>What several bosses do in the same way: leaps, landings, a row that bursts out of the ground, and the burst at their end.</summary>
public partial class BossHandler
{
    const float BurstTime = 4;
    const float BurstPause = 0.2f;
    const int OverEverybody = 1000;

    static readonly Vector2 dustDepth = new(0, 1);

    /// <summary>On the ground while the boss is in the air.</summary>
    protected Living<GenEffect> airShadow;

    /// <summary>How a boss flies, from its own record.</summary>
    /// <param name="Duration">Seconds.</param>
    /// <param name="Way">How much of the way is done, by the part of the flight; none is even.</param>
    /// <param name="Height">How high it is, by the part of the flight; it must end at 0.</param>
    /// <param name="Growth">How much larger it looks at the highest point, and how much smaller its shadow.</param>
    protected readonly record struct Leap(float Duration, Curve? Way, Curve? Height, float Growth, Vector2 ShadowOffset = default);

    /// <summary>A row that runs down the hero's column, to the lower edge of the screen.</summary>
    /// <param name="Duration">Seconds from the first to the end of the last.</param>
    /// <param name="Reach">How near to the hero a strike must rise to hit.</param>
    /// <param name="Delay">Seconds from then to the hit.</param>
    /// <param name="Radius">Of the hit.</param>
    protected readonly record struct ColumnStrike(float Count, float Duration, float Reach, float Delay, float Radius);

    /// <summary>A clip has come to the moment at which weapon or jaws hit.</summary>
    [Message]
    public virtual void DoDamage() => Game.DamagePlayersInRadius(monster.AttackPos.Vec2(), monsterDef.offsets.attackRadius, monster, GetDamageData(false));

    /// <param name="onWay">Hears the part of the flight in each step.</param>
    protected IEnumerator LeapCR(Vector2 from, Vector2 to, Leap leap, Action<float>? onWay = null)
    {
        monster.ShowShadow(false);
        GenEffect.IfNotNullKill(ref airShadow);
        airShadow = Game.CreateGenEffect(from, GenEffectType.LargeShadow);
        for (var time = 0f; time < leap.Duration; )
        {
            if (Game.NotPaused())
            {
                time += Game.dt;
                var part = Math.Clamp(time / leap.Duration, 0, 1);
                Fly(Vector2.Lerp(from, to, Along(leap.Way, part)), Along(leap.Height, part), leap);
                onWay?.Invoke(part);
            }
            yield return null;
        }
    }

    protected static float Along(Curve? curve, float part) => curve is { Length: > 0 } ? curve.Evaluate(part) : part;

    void Fly(Vector2 place, float height, Leap leap)
    {
        monster.Position = new Vector3(place, 0);
        monster.spriteRenderer.SortingOrder += OverEverybody;
        SetSize(1 + height * leap.Growth);
        if (airShadow.Value is not { } below)
            return;
        below.Transform.Position = new Vector3(place + leap.ShadowOffset, 0);
        below.Transform.LocalScale = new Vector3(new Vector2(1 - height * leap.Growth), 1);
    }

    protected void SetSize(float size) => monster.Transform.LocalScale = new Vector3(size, size, 1);

    /// <summary>Whatever has cut a leap short, nothing of it stays.</summary>
    protected void EndLeap()
    {
        SetSize(1);
        monster.ShowShadow(true);
        GenEffect.IfNotNullKill(ref airShadow);
    }

    /// <summary>Straight to a place, without its feet; a jump on the ground, a push, a glide.</summary>
    protected IEnumerator GlideCR(Vector2 to, float time, Curve? curve = null)
    {
        var from = monster.Position.Vec2();
        for (var passed = 0f; passed < time; )
        {
            if (Game.NotPaused())
            {
                passed += Game.dt;
                monster.Position = new Vector3(Vector2.Lerp(from, to, Along(curve, Math.Clamp(passed / time, 0, 1))), 0);
            }
            yield return null;
        }
        monster.Position = new Vector3(to, 0);
    }

    /// <summary>Dust flies away from the boss, and stones jump.</summary>
    protected void ShowLanding()
    {
        var body = monster.BodyPos;
        Game.CreateLargeDustParticles(3, body.Vec2(), body.Vec2() + dustDepth, 0.5f);
        Game.CreateRandomPebble(body, 3);
    }

    /// <summary>The hero is hurt once, however many strikes of the row hit.</summary>
    /// <param name="raise">Shows one of them at its place.</param>
    protected IEnumerator StrikeColumnCR(ColumnStrike strike, Action<Vector2> raise)
    {
        var place = new Vector2(Game.player.Position.X, monster.Position.Y);
        var step = MathF.Abs(place.Y - CameraController.Min.Y) / strike.Count;
        var caught = false;
        for (var left = strike.Count; left > 0; left--)
        {
            place.Y -= step;
            raise(place);
            if (caught || !Game.PlayerWithinRadius(place, strike.Reach))
            {
                CameraController.TinyScreenShake();
            }
            else
            {
                caught = true;
                After(strike.Delay, () => Game.DamagePlayersInRadius(place, strike.Radius, monster, GetDamageData(false)));
                CameraController.MediumScreenShake();
            }
            yield return Seconds(strike.Duration / strike.Count);
        }
    }

    /// <summary>The beginning of every last show: nobody acts any more.</summary>
    protected static void StopEverybody()
    {
        Game.playerCanUseInput = false;
        KillCompany();
    }

    /// <summary>The last cry, in the boss's own voice.</summary>
    protected void CryOut() => Audio.PlaySound(bossDef.lastCry, bossDef.voicePitch);

    protected static void CheerForKill() => Hero?.PlayAnimForTime(Game.Def.bossKillPlayerCheerTime, Player.ANIM_CHEER, null);

    /// <summary>Glows, bursts and fades. The fight ends with it.</summary>
    protected IEnumerator BurstAwayCR(float radius)
    {
        monster.PlayPaletteAnim(Game.Def.animPaletteDefs.redYellowAnim, -1);
        yield return Seconds(0.2f);
        StartFightCR(
            Game.SpawnGeneffectsInRadiusCR(
                GenEffectType.PerkExplosion,
                monster.BodyPos.Vec2(),
                radius,
                BurstTime,
                BurstPause,
                BurstPause,
                CameraController.MediumScreenShake
            )
        );
        yield return Seconds(0.4f);
        monster.ShowShadow(false);
        yield return Utils.TweenRoutines.Fade(spriteRenderer, 1, 0, BurstTime);
        monster.orvAnimator.Stop();
        spriteRenderer.Sprite = null;
        Game.playerCanUseInput = true;
        EndFight();
    }

    /// <summary>Whoever comes is as strong as the boss, however strong the hero is.</summary>
    protected void CallCompany(Spawnables? company, int areaId)
    {
        if (company?.Clone() is not { } called)
            return;
        called.monsterMinLevel = called.monsterMaxLevel = monster.level;
        called.Spawn(monster.Position, areaId);
    }

    /// <summary>For a routine that may have outlived its state.</summary>
    protected void EndState(BossState? state)
    {
        if (currentState == state)
            EndCurrentState();
    }

    /// <summary>What is said before or after the fight, if anything.</summary>
    protected static IEnumerator TalkCR(DialogueTree? tree)
    {
        if (tree is not null)
            yield return DialogueTreeManager.BeginNewDialogueTreeCR(tree);
    }
}
