namespace Emberway;

/// <summary>The spells that the necromancer has to look up first, and the flying book.</summary>
public sealed partial class NecroBoss
{
    public enum ShiftedState
    {
        SHIFT_LUNAR = 0,
        SHIFT_QUAKE = 1,
        SHIFT_SPAWN = 2,
        SHIFT_LIGHTNING = 3,
    }

    const int FirstShiftId = 6;
    const int LastShiftId = 9;
    const float ShiftRest = 10;
    const int HintColours = 2;

    ShiftedState shiftedState;
    bool interuptedShiftedState;
    bool searching;
    NecroHelper? book;
    float currentBookCastCD;

    /// <summary>
    /// The necromancer's colours for the current spell, the palette row in which they end, and the seconds between two spells of the book.
    /// </summary>
    (AnimPaletteData? Colours, int Row, float BookTime) Shift =>
        shiftedState switch
        {
            ShiftedState.SHIFT_LUNAR => (data.palAnimLunar, 2, data.helperBookLunarCastTime),
            ShiftedState.SHIFT_QUAKE => (data.palAnimQuake, 4, data.helperBookQuakeCastTime),
            ShiftedState.SHIFT_SPAWN => (data.palAnimSpawn, 1, data.helperBookSpawnCastTime),
            _ => (data.palAnimLightning, 3, data.helperBookLightningCastTime),
        };

    /// <summary>A hit during the search makes the necromancer lose the page.</summary>
    protected override void OnTakeDamage(DamageData damageData)
    {
        base.OnTakeDamage(damageData);
        interuptedShiftedState |= searching;
    }

    IEnumerator StateShiftCR(ShiftedState destState)
    {
        yield return PlayAnimationCR(READING_START);
        PlayAnimationFromStart(READING_LOOP);
        (interuptedShiftedState, searching) = (false, true);
        for (var left = data.stateShiftingInteruptTime; left > 0 && !interuptedShiftedState; )
        {
            if (Game.NotPaused())
                left -= Game.dt;
            yield return null;
        }
        searching = false;
        if (interuptedShiftedState)
        {
            CameraController.TinyScreenShake();
            GoToIdleState();
            yield break;
        }
        shiftedState = destState;
        yield return PlayAnimationCR(READING_CAST);
        PlayColours(1);
        SetColours(Shift.Row);
        yield return PlayAnimationCR(READING_BOOK_CAST);
        yield return PlayAnimationCR(READING_END);
        foreach (var state in currentBossStates.Where(state => state.stateId is >= FirstShiftId and <= LastShiftId))
            state.currentCoolDown = MathF.Max(state.currentCoolDown, ShiftRest);
        if (totalStates.TryGetValue(SPELL_ATTACK_ID, out var spell))
            spell.currentCoolDown = 0;
        SetStateToSpecific(SPELL_ATTACK_ID);
    }

    void PlayColours(int count)
    {
        if (Shift.Colours is { } colours)
            monster.PlayPaletteAnim(colours, count);
    }

    IEnumerator CastCurrentShiftedStateCR()
    {
        PlayColours(Shift.Colours?.playCount ?? 1);
        yield return PlayAnimationCR(RAISE_DEAD_START);
        CameraController.MediumScreenShake();
        CastShiftedSpell();
        yield return PlayAnimationCR(RAISE_DEAD_LOOP);
        yield return PlayAnimationCR(RAISE_DEAD_END);
        GoToIdleState();
    }

    void CastShiftedSpell()
    {
        switch (shiftedState)
        {
            case ShiftedState.SHIFT_LUNAR:
                Mark(BattleEffectType.MonsterLunarBeam, data.lunarBeamDamage);
                break;
            case ShiftedState.SHIFT_LIGHTNING:
                Mark(BattleEffectType.MonsterLightning, data.lightingDamage);
                break;
            case ShiftedState.SHIFT_QUAKE:
                StartFightCR(QuakeCR());
                break;
            case ShiftedState.SHIFT_SPAWN:
                CallCompany(data.monsterSpawnables, Hero?.currentArea?.id ?? -1);
                break;
        }
    }

    /// <summary>Shows a sign where the spell will hit.</summary>
    void Mark(BattleEffectType spell, DamageData damage)
    {
        var (place, level) = (Game.player.Position, monster.level);
        var sign = Game.CreateGenEffect(Game.player.CenterPos, GenEffectType.NecromancerHint, HintColours);
        sign.PlayAnim(GenEffectDef.ANIM_IDLE, () =>
        {
            sign.Kill();
            if (monster.IsAlive())
                Game.SpawnEnemyBattleEffect(spell, level, monster, damage, place);
        });
    }

    /// <summary>The ground breaks open from the necromancer to the lower edge of the screen, in the hero's column.</summary>
    IEnumerator QuakeCR()
    {
        var front = new Vector2(Game.player.Position.X, monster.Position.Y);
        for (var gap = 0f; front.Y > CameraController.worldBounds.Min.Y; )
        {
            if (Game.NotPaused())
            {
                var step = Game.dt * data.quakeSpawnSpeed;
                front.Y -= step;
                gap += step;
                if (gap > data.quakeSpawnDist)
                {
                    gap = 0;
                    Game.CreateObstacle(ObstacleType.Quake, front.RandomXYOffset(data.quakeRandOffset)).alternateDamageData = data.quakeDamage.GetGrowthClone(
                        monster.level
                    );
                }
            }
            yield return null;
        }
    }

    IEnumerator SpawnBookInCR(BossState state)
    {
        if (book is null)
        {
            yield return PlayAnimationCR(RAISE_DEAD_START);
            yield return PlayAnimationCR(RAISE_DEAD_LOOP);
            CameraController.MediumScreenShake();
            book = new NecroHelper(data.helperBookData, monster.Position.Vec2() + data.helperBookData.spawnPos, monster.level);
            ResetCurrentBookCastCooldown();
            yield return PlayAnimationCR(RAISE_DEAD_END);
        }
        PlayAnimationFromStart(IDLE);
        EndState(state);
    }

    public void ResetCurrentBookCastCooldown() => currentBookCastCD = Shift.BookTime * (1 - data.helperBookCastTimeMod / 100 * currentPhaseIndex);

    void TickBook(float dt)
    {
        if (book is null || Game.IsPaused() || !monster.IsAlive())
            return;
        book.Tick(dt);
        // Damage to the book may have killed the necromancer, and then the book is gone.
        if (book is null or { state: NecroHelper.State.DEAD })
        {
            book = null;
            return;
        }
        currentBookCastCD -= dt;
        if (currentBookCastCD > 0 || !playedIntro || Hero?.IsAlive() != true)
            return;
        book.Cast(CastCurrentBookAction);
        ResetCurrentBookCastCooldown();
    }

    /// <summary>The book casts its current spell by spitting out a page.</summary>
    public void CastCurrentBookAction()
    {
        if (book is not null)
            Game.CreateEnemyProjectile(book.ShootPos, EnemyProjectileType.BookProjectileBasic, monster, GetDamageData(false), requireTarget: true);
    }

    void LoseBook()
    {
        book?.Vanish();
        book = null;
    }
}
