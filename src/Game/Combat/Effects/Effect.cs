namespace Emberway;

/// <summary>One overlay effect while it plays. It follows its owner's drawing order, and ends with its clip or after its time.</summary>
public sealed class Effect
{
    SceneObject? _gameObject;
    OrvAnimator? _animation;
    Actor? _owner;
    readonly SpriteRenderer? _spriteRenderer;
    readonly SpriteRenderer? ownerRenderer;
    readonly PaletteRenderer? _paletteRenderer;
    readonly EffectOverlayType _effectOverlayType;

    public readonly EffectType effectType;
    public readonly bool isTimedEffect;
    public Action? completeCallback;

    /// <summary>Seconds left. 0 ends the overlay with its clip; a negative value keeps it until the next run.</summary>
    public float lifetime;

    public Effect(
        SceneObject template,
        EffectType effectType,
        EffectOverlayType overlay,
        Vector3 position,
        Transform? parentTransform,
        bool setWorldPosition,
        Action? completeCallback,
        float lifetime,
        Actor? parent,
        int paletteVariation
    )
    {
        (this.effectType, _effectOverlayType, _owner) = (effectType, overlay, parent);
        (this.completeCallback, this.lifetime, isTimedEffect) = (completeCallback, lifetime, lifetime > 0);
        _gameObject = ObjectPooling.Spawn(template, effectType.ToString(), position, 0, parentTransform);
        _animation = _gameObject.GetInChildren<OrvAnimator>(true);
        // An animation from the pool may have stopped at any frame.
        _animation?.Stop();
        _animation?.Play();
        if (setWorldPosition)
            _animation?.SetWorldPosition(position);
        _spriteRenderer = _gameObject.GetInChildren<SpriteRenderer>(true);
        _paletteRenderer = _gameObject.GetInChildren<PaletteRenderer>(true);
        ownerRenderer = parent is null or Player ? null : parent.Object.GetInChildren<SpriteRenderer>(true);
        if (_paletteRenderer is not null)
        {
            _paletteRenderer.variation = paletteVariation;
            _paletteRenderer.ApplyVariation();
        }
        if (lifetime == 0 && _animation is not null)
            _animation.onFinished += End;
        UpdateSortOrder();
    }

    /// <summary>Returns false once the time is up.</summary>
    public bool Tick(float dt)
    {
        Game.DecrementTimer(ref lifetime, dt);
        UpdateSortOrder();
        return !isTimedEffect || lifetime > 0;
    }

    void UpdateSortOrder()
    {
        if (_spriteRenderer is null || !_owner.Exists())
            return;
        if (_owner is Player hero)
            _spriteRenderer.SortingOrder = Game.GetSortOrderDepending(hero.Transform) + BesideHero();
        else if (ownerRenderer is not null)
            _spriteRenderer.SortingOrder = ownerRenderer.SortingOrder + (_effectOverlayType == EffectOverlayType.Bg ? -1 : 1);
    }

    /// <summary>The drawing order beside the hero, who is drawn in several layers.</summary>
    int BesideHero() =>
        _effectOverlayType switch
        {
            EffectOverlayType.Fg => 5,
            EffectOverlayType.Bg => -3,
            EffectOverlayType.SwordOverlay => -1,
            _ => 0,
        };

    public void End()
    {
        var complete = completeCallback;
        Cleanup();
        EffectManager.EffectFinished(this);
        complete?.Invoke();
    }

    /// <summary>Removes the overlay without calling its callback.</summary>
    public void Cleanup()
    {
        if (_animation is not null)
            _animation.onFinished -= End;
        ObjectPooling.Despawn(_gameObject, effectType.ToString());
        (_gameObject, _animation, _owner, completeCallback) = (null, null, null, null);
    }
}
