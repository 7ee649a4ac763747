/*
 * Runs the lunge as a chain of callbacks. HandleTouch hides the hero and shows the start effect,
 * whose end calls Fly; the light's destruction calls Land, and the end of the landing effect calls
 * EndLunge. _activatedSuper is true throughout, and TickLunge cuts the chain short when lungeTime
 * runs out.
 */
namespace Emberway;

/// <summary>His lunge: he vanishes, flies up the road as an arc of light, and is there again. Meanwhile nothing can touch him.</summary>
public sealed partial class AdventurerSuperAbility
{
    /// <summary>By then he is there again, wherever his light is.</summary>
    const float LongestLunge = 3;

    Living<Projectile> _projectile;
    bool _activatedSuper;
    float lungeTime;

    public bool IsIdle => !_activatedSuper;

    public override bool CanTakeDamage() => IsIdle;

    public override void HandleTouch(Vector3 worldPosition)
    {
        // A tap during a lunge is dropped and doesn't reach the base class.
        if (!IsIdle || !_player.IsAlive())
            return;
        (_activatedSuper, lungeTime) = (true, LongestLunge);
        Audio.PlaySound(SoundFXType.AbilityAdventurerSuperProjectile);
        Surround(GenEffectType.AdventurerSuperDashStart, Fly);
        _player.ShowShadow(false);
        SetAlpha(0);
        base.HandleTouch(worldPosition);
    }

    void SetAlpha(float alpha) => _player.Super_SpriteRenderer.Color = Color.White.WithAlpha(alpha);

    void Fly()
    {
        // The lunge may be over, or the hero dead, by the time the start effect finishes.
        if (!_activatedSuper || !_player.IsAlive())
            return;
        var light = ProjectileManager.CreateProjectile(ProjectileType.AdventurerSuper, _player.GetLevel(), _player.Transform.Position, _player, Vector2.Zero);
        _projectile = light;
        CameraController.MediumScreenShake();
        // Without a light no callback would come, so the hero lands at once.
        if (light is null)
            Land();
        else
            light.destroyedCallback = Land;
    }

    void Land()
    {
        _projectile = default;
        // The light can outlast the time limit; then the lunge is already over and no landing
        // effect is shown.
        if (_activatedSuper)
            Surround(GenEffectType.AdventurerSuperDashEnd, EndLunge);
    }

    void TickLunge(float dt)
    {
        if (_activatedSuper && Game.DecrementTimer(ref lungeTime, dt))
            EndLunge();
    }

    void EndLunge()
    {
        if (!_activatedSuper)
            return;
        // Cleared first, because SuperDeactivated does nothing for a living hero while a lunge
        // runs.
        _activatedSuper = false;
        GenEffect.IfNotNullKill(ref _movingEffect);
        if (CurrentCharge <= 0)
        {
            SuperDeactivated();
            return;
        }
        _player.ShowShadow(true);
        SetAlpha(1);
        if (IsActive())
            ShowMoving();
    }

    /// <summary>Not in the middle of a lunge: its end sees to it.</summary>
    public override void SuperDeactivated()
    {
        if (IsIdle || !_player.IsAlive())
            base.SuperDeactivated();
    }

    protected override void LetGo()
    {
        _activatedSuper = false;
        if (_projectile.Value is { } light)
        {
            // Detached before Destroy, so that removing the light doesn't start a landing.
            light.destroyedCallback = null;
            light.Destroy();
        }
        _projectile = default;
        GenEffect.IfNotNullKill(ref _movingEffect);
        SetAlpha(1);
    }
}
