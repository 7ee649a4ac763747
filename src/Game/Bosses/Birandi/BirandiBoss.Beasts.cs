namespace Emberway;

/// <summary>Birandi's calls for her animals.</summary>
public sealed partial class BirandiBoss
{
    const float BeyondScreen = 2;
    const int FeatherColours = 1;

    /// <summary>The number of feathers in each volley, by phase.</summary>
    static readonly int[][] featherSpurtAmounts =
    [
        [4, 3, 4, 4],
        [4, 3, 4, 4],
        [4, 3, 4, 4],
        [4, 3, 4, 4],
        [4, 3, 4, 4, 2],
    ];

    public readonly List<MovingHazard> movingHazards = [];

    /// <summary>True while Birandi is calling an animal. Any new state ends the call.</summary>
    bool inSummonSequence;

    /// <summary>The current call at an altar was interrupted.</summary>
    bool playerHaltedShroud;

    void CallShroud(AnimalAlter.Animal animal, Action sequence)
    {
        if (TryCastShroud(animal))
            GoToHomePos(() => BeginSummon(sequence));
    }

    public bool TryCastShroud(AnimalAlter.Animal animal)
    {
        if (!animalDic.TryGetValue(animal, out var alter))
        {
            EndCurrentState();
            return false;
        }
        alter.KillFace();
        return true;
    }

    void BeginSummon(Action sequence)
    {
        inSummonSequence = true;
        PlayAnim(SUMMON_START, sequence);
    }

    public void WargSummonSequence() => StartCasting(WargSummonSequenceCR(), false);

    public void ZuSummonSequence() => StartCasting(ZuSummonSequenceCR(), false);

    public void ZuFeathersSequence() => StartCasting(ZuFeathersSequenceCR(), false);

    public void BearShroudSequence() => StartCasting(ShroudSummonSequenceCR(AnimalAlter.Animal.Bear), true);

    public void WargShroudSequence() => StartCasting(ShroudSummonSequenceCR(AnimalAlter.Animal.Warg), true);

    public void ZuShroudSequence() => StartCasting(ShroudSummonSequenceCR(AnimalAlter.Animal.Zu), true);

    public void StartCasting(IEnumerator summonRoutine, bool holdSummoningSequence)
    {
        PlayAnimationFromStart(SUMMON_LOOP);
        StartFightCR(CastingSequenceCR(currentState, summonRoutine, holdSummoningSequence));
    }

    /// <summary>An animal that has been called appears even if Birandi is driven away; only an unfinished call is lost.</summary>
    IEnumerator CastingSequenceCR(BossState? state, IEnumerator summonRoutine, bool holdSummoningSequence)
    {
        yield return Seconds(monster.orvAnimator.CurrentClipTotalTime);
        if (!inSummonSequence || currentState != state)
            yield break;
        Audio.PlaySound(SoundFXType.BossElfChannelingStart);
        monster.PlayPaletteAnim(Game.Def.animPaletteDefs.redAnim);
        if (holdSummoningSequence)
        {
            yield return summonRoutine;
        }
        else
        {
            StartFightCR(summonRoutine);
            yield return Seconds(data.summoningHoldWait - data.castTimeReduction * currentPhaseIndex);
        }
        if (currentState != state)
            yield break;
        inSummonSequence = false;
        GoToIdleState();
    }

    IEnumerator WargSummonSequenceCR()
    {
        Audio.PlaySound(SoundFXType.BossElfWolf);
        Game.CreateGenEffect(monster.HeadPos.Vec2(), GenEffectType.Warg_Rush);
        yield return SpawnHazardsCR(data.additionalWargsPerPhase, data.wargSpawnDelay, data.wargSpawnDelayPhaseDrop, data.wargHazard, false, 0);
    }

    /// <summary>
    /// The birds fly down beside the road, wait below the screen, and come back up one by one. Half of them miss the hero, and the others can be
    /// blocked.
    /// </summary>
    IEnumerator ZuSummonSequenceCR()
    {
        Audio.PlaySound(SoundFXType.BossElfBird);
        Living<GenEffect> head = Game.CreateGenEffect(monster.HeadPos.Vec2(), GenEffectType.ZuRush);
        yield return Seconds(data.zuRushHeadShowTime);
        GenEffect.IfNotNullKill(ref head);
        yield return SpawnHazardsCR(data.additionalZuPerPhase, data.zuSpawnDelay, data.zuSpawnDelayPhaseDrop, data.zuHazard, true, data.zuXLaneOffset);
        yield return Wait.Until(() => !monster.IsAlive() || movingHazards.TrueForAll(hazard => hazard.atEnd || !hazard.args.comesBack));
        foreach (var bird in movingHazards.Where(hazard => hazard.atEnd).ToArray())
        {
            bird.GoHome();
            yield return Seconds(data.zuSpawnDelay - data.zuSpawnDelayPhaseDrop * currentPhaseIndex);
        }
    }

    IEnumerator SpawnHazardsCR(
        int additionalPerPhase,
        float spawnDelay,
        float spawnDecrease,
        MovingHazardArgs movingHazardArgs,
        bool onlyOutterLanes,
        float outterXOffset
    )
    {
        for (var left = additionalPerPhase + currentPhaseIndex + 1; left > 0; left--)
        {
            if (!monster.IsAlive() || Hero is not { } hero || !hero.IsAlive())
            {
                MovingHazard.KillList(movingHazards);
                yield break;
            }
            hero.GetPlayerLanePositions(out var leftLane, out var center, out var rightLane);
            var aside = Utils.Random.Bool() ? outterXOffset : -outterXOffset;
            var x = onlyOutterLanes
                ? Utils.Random.Bool()
                    ? leftLane.X - aside
                    : rightLane.X + aside
                : ((Vector3[])[leftLane, center, rightLane]).RandElement().X;
            var (from, to) = (new Vector2(x, CameraController.Max.Y + BeyondScreen), new Vector2(x, CameraController.Min.Y - BeyondScreen));
            movingHazards.Add(new MovingHazard(movingHazardArgs, GetDamageData(breaksShield: !onlyOutterLanes), from, to));
            Audio.PlaySound(onlyOutterLanes ? SoundFXType.BossElfBirdProjectile : SoundFXType.BossElfWolfProjectile);
            yield return Seconds(spawnDelay - spawnDecrease * currentPhaseIndex);
        }
    }

    IEnumerator ZuFeathersSequenceCR()
    {
        Living<GenEffect> bird = Game.CreateGenEffect(monster.HeadPos.Vec2(), GenEffectType.ZuFeathers);
        yield return Seconds(1);
        foreach (var count in featherSpurtAmounts[Math.Min(currentPhaseIndex, featherSpurtAmounts.Length - 1)])
        {
            if (!monster.IsAlive() || Hero?.IsAlive() != true || bird.Value is not { } there)
                break;
            Spurt(there.Transform.Position.Vec2(), count);
            yield return Seconds(data.featherSpurtWait);
        }
        GenEffect.IfNotNullKill(ref bird);
    }

    /// <summary>A fan of feathers around the direction straight down.</summary>
    void Spurt(Vector2 from, int count)
    {
        Audio.PlaySound(SoundFXType.BossElfBirdProjectile);
        var first = data.featherSpreadAngle * 0.5f + 45;
        for (var i = 0; i < count; i++)
        {
            var angle = -(first + i * data.featherSpreadAngle / (count - 1)) * MathF.PI / 180;
            var way = new Vector2(MathF.Cos(angle), MathF.Sin(angle));
            var damage = data.featherDamageData.Clone();
            (damage.amount, damage.useAbsoluteDamage, damage.source) = (damage.amount * GetDamageData(false).amount, true, monster);
            Game.CreateEnemyProjectile(
                    from + way * data.featherCenterRadius + data.featherSpawnOffset,
                    EnemyProjectileType.ZuFeather,
                    monster,
                    damage,
                    true,
                    FeatherColours
                )
                ?.SetDirection(way);
        }
    }

    /// <summary>The player can silence the altar until the sequence ends.</summary>
    IEnumerator ShroudSummonSequenceCR(AnimalAlter.Animal animal)
    {
        if (!animalDic.TryGetValue(animal, out var alter))
            yield break;
        alter.PlayActiveAnim();
        playerHaltedShroud = false;
        var type = animal switch
        {
            AnimalAlter.Animal.Bear => GenEffectType.Face_Bear,
            AnimalAlter.Animal.Warg => GenEffectType.Face_Warg,
            _ => GenEffectType.Face_Zu,
        };
        Living<GenEffect> face = ShowFace(alter, type, 0);
        var state = currentState;
        for (var left = data.shroudSummonTime - data.castTimeReduction * currentPhaseIndex; left > 0 && !playerHaltedShroud && monster.IsAlive(); )
        {
            if (Game.NotPaused())
            {
                left -= Game.dt;
                alter.CheckPlayerClick();
                // The call ends when Birandi dies or is driven from the altar.
                playerHaltedShroud |= alter.dead || currentState != state;
            }
            yield return null;
        }
        if (playerHaltedShroud || !monster.IsAlive())
            StartFightCR(FailShroudCR(alter, type, face));
        else if (face.Value is { } answered)
            Answer(alter, answered);
        inSummonSequence = false;
        alter.PlayIdleAnim();
    }

    static GenEffect ShowFace(AnimalAlter alter, GenEffectType type, int row)
    {
        var face = Game.CreateGenEffect(alter.FacePlace, type);
        face.AddRandomClips();
        face.PlayClipIndex(AnimalAlter.FACE_ANIM_START_IDLE, row);
        return face;
    }

    static void Answer(AnimalAlter alter, GenEffect face)
    {
        Audio.PlaySound(SoundFXType.BossElfChannelSuccess);
        alter.SetFaceAndTimeLeft(face);
    }

    static IEnumerator FailShroudCR(AnimalAlter alter, GenEffectType type, Living<GenEffect> face)
    {
        var broken = false;
        face.Value?.PlayClipIndex(AnimalAlter.FACE_ANIM_CANCEL, 0, () => broken = true);
        yield return Wait.Until(() => broken || !face.Exists);
        GenEffect.IfNotNullKill(ref face);
        yield return Seconds(0.3f);
        Audio.PlaySound(SoundFXType.BossElfChannelFail);
        Living<GenEffect> pale = ShowFace(alter, type, 1);
        yield return Seconds(1);
        GenEffect.IfNotNullKill(ref pale);
    }
}
