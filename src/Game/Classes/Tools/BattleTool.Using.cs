/*
 * Carries out a use of the equipped tool. Use checks the cooldown, raises onBattleToolUse, lets
 * Act choose the work by tool type and mod, and then starts the new cooldown. Launch and
 * CreateProjectileFan are the shared ways to fire, also for the hammer, the book and the urn.
 * Those three go on working by delayed calls or coroutines after Use has returned.
 */
namespace Emberway;

/// <summary>What each tool does.</summary>
public sealed partial class BattleTool
{
    const float StraightUp = 90;
    const float UsualSpacing = 10;
    const float WidestFan = 90;

    public void Use()
    {
        if (_currentCooldown > 0)
            return;
        onBattleToolUse?.Invoke();
        Act();
        // Without a tool there is nothing to play, and no cooldown begins.
        if (toolInst?.ToolDef is not { } tool)
            return;
        Audio.PlaySounds(tool.useSounds);
        _player.PlayAnimation(tool.onUseAnimation);
        _hudButton?.PlayButtonFlashEffect();
        _currentCooldown = WholeCooldown;
    }

    void Act()
    {
        // A case applies only when GetMod also finds a mod of its type. Otherwise nothing is done
        // here, and control returns to Use as usual.
        switch (currentType)
        {
            case BattleToolType.Boomerang when GetMod<BoomerangModDef>() is { } mod:
                Launch(mod.boomerangProjectile, _player.HeadPos, Vector2.UnitY);
                Audio.PlaySound(SoundFXType.BattleToolBoomerangUse);
                break;
            case BattleToolType.MagicBow when GetMod<MagicBowModDef>() is { } mod:
                CreateProjectileFan(mod.arrowProjectile, mod.GetArrowAmount(Level), _player.HeadPos, false);
                Audio.PlaySound(SoundFXType.BattleToolBowUse);
                _player.ShootBowEffect();
                break;
            case BattleToolType.ArcaneSpellbook when GetMod<ArcaneSpellbookModDef>() is { } mod:
                Game.StartRunCR(OpenBookCR(mod));
                break;
            case BattleToolType.AncientUrn when GetMod<AncientUrnModDef>() is { } mod:
                Game.StartRunCR(OpenUrnCR(mod));
                break;
            case BattleToolType.MegaHammer when GetMod<MegaHammerModDef>() is { } mod:
                SwingHammer(mod);
                break;
        }
    }

    /// <summary>
    /// Marks the projectile's damage with the tool it came from. The result is null when no
    /// projectile was created, so callers must check it.
    /// </summary>
    Projectile? Launch(ProjectileType type, Vector2 from, Vector2 direction)
    {
        var launched = ProjectileManager.CreateProjectile(type, Level, new Vector3(from, 0), _player, direction);
        if (launched is not null)
            launched.damageData.toolInst = toolInst;
        return launched;
    }

    /// <param name="randomizePosition">Each starts somewhere beside the one before it.</param>
    void CreateProjectileFan(ProjectileType type, int count, Vector2 position, bool randomizePosition)
    {
        // Three shots keep 10 degrees and fly at 80, 90 and 100. Eighteen get 90 / 18 = 5 degrees,
        // from 47.5 to 132.5. A count of 0 gives no error in float division, and the loop does not
        // run.
        var spacing = MathF.Min(UsualSpacing, WidestFan / count);
        for (var i = 0; i < count; i++)
        {
            if (randomizePosition)
                position += Rng.InsideUnitCircle;
            Launch(type, position, Vector2.UnitX.Rotate(StraightUp + spacing * (i - (count - 1) / 2f)));
        }
    }
}
