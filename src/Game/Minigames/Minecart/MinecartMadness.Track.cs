namespace Emberway;

/// <summary>The obstacles and pickups on the track, and their effects on the ride.</summary>
public sealed partial class MinecartMadness
{
    const int DustPuffs = 3;
    const int FirstSplinter = 4;
    const int LastSplinter = 7;

    void PlayerFellInHole(Bounds hole) => minecart.SetState(Minecart.CartState.Falling);

    void HitObstacle(Obstacle obstacle)
    {
        var def = obstacle.curDef!;
        var spared = def.size switch
        {
            ObstacleSize.Small => mineCartDef.smlObstacleSlowReduction,
            ObstacleSize.Medium => mineCartDef.medObstacleSlowReduction,
            ObstacleSize.Large => mineCartDef.lrgObstacleSlowReduction,
            _ => 0,
        };
        var loss = minecart.curSpeed * def.slowDownAmount * (1 - spared);
        if (def.size == ObstacleSize.Large)
            TakeLargeDamage();
        else if (def.size == ObstacleSize.Medium)
            TakeMedDamage();
        else if (def.size == ObstacleSize.Small)
            TakeSmallDamage();
        minecart.curSpeed = MathF.Max(minecart.curSpeed - loss, 0);
        Game.CreateLargeDustParticles(DustPuffs, obstacle.Position, obstacle.Position - Vector2.UnitY);
        if (def.size is ObstacleSize.Small or ObstacleSize.Medium)
            obstacle.curHeath = 0;
    }

    public void TakeSmallDamage() => minecart.TakeDamage(Minecart.DamageAmount.QuarterHeart);

    public void TakeMedDamage() => minecart.TakeDamage(Minecart.DamageAmount.HalfHeart);

    /// <summary>Costs one heart and knocks the cart to another lane, if there is one.</summary>
    public void TakeLargeDamage()
    {
        minecart.TakeDamage(Minecart.DamageAmount.OneHeart);
        minecart.KnockAside();
    }

    void HitBreakable(Breakable breakable)
    {
        if (breakable.curDef?.type == BreakableType.WoodPillars)
            Game.CreateDropletsVariantRange(
                new Vector3(breakable.Position + Vector2.UnitY, 0),
                LootItemTypes.mineCart_debris,
                0,
                FirstSplinter,
                LastSplinter,
                0.5f
            );
        breakable.InstaKill();
    }

    void CollectedPickup(Pickup pickup)
    {
        if (pickup.curDef?.type == PickupType.MinigameCoin)
        {
            Score(mmDef.pointsPerEmerald);
            StepCombo();
            Audio.PlaySound(SoundFXType.MinigameCartCoinCollect);
        }
        else if (pickup.curDef?.type == PickupType.MinigameHeart)
        {
            if (info.currentCartHealth >= info.currentCartMaxHealth)
                Score(mmDef.pointsPerHeartIfFullHP);
            if (Rng.Range(0f, 1f) <= CheerChance)
                curPlayer.PlayAnimation("cheer");
            info.currentCartHealth = int.Clamp(info.currentCartHealth + mmDef.heartQuartersPerWrench, 0, info.currentCartMaxHealth);
            Audio.PlaySound(SoundFXType.MinigameCartRepairCollect);
        }
    }

    void Score(int points)
    {
        info.currentScore += points;
        info.popCurrentScore = true;
        Game.CreateBuffLabel(new Vector3(curPlayer.HeadPos, 0), $"+{points:n0}", UIInGameLabelType.Block);
    }

    void StepCombo()
    {
        if (info.levelingUpBonus || minecart.state is Minecart.CartState.Dying or Minecart.CartState.Falling)
        {
            if (!info.maxComboLevel)
                info.unAddedComboTick++;
            return;
        }
        if (info.comboLevel >= mmDef.comboMaxLevel - 1 || ++info.comboTick != mmDef.comboCoinsReq)
            return;
        Audio.PlaySound(SoundFXType.MinigameArcheryStreakBonus);
        info.levelingUpBonus = true;
        info.maxComboLevel = mmDef.comboMaxLevel == info.comboLevel + 2;
        Game.DelayedInRun(RaiseCombo, ComboWait);
        curPlayer.PlayAnimation("cheer");
    }

    void RaiseCombo()
    {
        info.comboLevel = int.Min(mmDef.comboMaxLevel, info.comboLevel + 1);
        info.comboTick = info.maxComboLevel ? mmDef.comboCoinsReq : info.unAddedComboTick;
        (info.levelingUpBonus, info.unAddedComboTick) = (false, 0);
    }
}
