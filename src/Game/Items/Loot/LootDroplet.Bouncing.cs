namespace Emberway;

/// <summary>The droplet's movement. The root moves along the road, and the icon rises and falls above it.</summary>
public sealed partial class LootDroplet
{
    const float RealBounce = 0.1f;
    const int ChestBounces = 2;

    /// <summary>True while the droplet bounces; false when other code moves it.</summary>
    bool _initialized;

    Vector2 _dir;
    float _curYVelocity;
    float _currentBounceTime;
    int _bounceCount;
    float _canClickTime;

    /// <summary>The hero's speed at the start, so that the droplet keeps up with the hero.</summary>
    float _forwardMomentum;

    /// <summary>The icon's height above the road. It has to be set again after each frame of the clip, which resets it.</summary>
    float height;

    float Height
    {
        get => height;
        set
        {
            height = value;
            Icon_T.LocalPosition = new Vector3(0, value, 0);
        }
    }

    void StartBouncing(DropletDef def)
    {
        _initialized = true;
        _dir =
            def.ricochetBack ? RandomRicochet()
            : def.deadFall ? Vector2.Zero
            : RandomDirection();
        (_curYVelocity, _currentBounceTime, _bounceCount, _canClickTime) = (def.initialYVelocity, 0, 0, ClickDelay);
        _forwardMomentum = Game.player.OrNone()?.finalVelocity ?? 0;
        Height = def.initialYHeight;
        Icon_T.LocalRotation = 0;
        Shadow_T.LocalPosition = new Vector3(0, def.shadowYOffset, 0);
        ShowShadow(def.initialYHeight);
    }

    /// <summary>Stops the movement: the droplet stays where it is placed.</summary>
    public void Hold()
    {
        _initialized = false;
        Height = 0;
        ShowShadow(0);
    }

    public static Vector2 RandomDirection() => new(Sideways, Utils.Random.Bool() ? Aside : -Aside);

    public static Vector2 RandomRicochet() => new(Sideways, -Aside);

    static float Aside => Rng.Range(0.3f, 1);

    static float Sideways => Utils.Random.Bool() ? Aside : -Aside;

    bool WasTapped(float dt)
    {
        if (!canBeClicked || state != LootDropletState.Alive)
            return false;
        _canClickTime -= dt;
        return _canClickTime <= 0 && ClickedInDroplet();
    }

    public bool ClickedInDroplet() => Game.ClickingWithinRadius(Icon_T.Position.Vec2(), clickRadius);

    public void HandleBounce(float dt)
    {
        var def = currentDropletDef;
        _currentBounceTime += dt;
        Transform.Position += new Vector3(_dir * def.speed * dt, 0) + new Vector3(0, _forwardMomentum * dt, 0);
        _curYVelocity += def.gravity * dt;
        Height += _curYVelocity;
        ShowShadow(Height);
        if (Height <= 0)
            TouchGround(def);
    }

    void TouchGround(DropletDef def)
    {
        if (def.deadFall && _dir == Vector2.Zero)
            _dir = RandomDirection();
        Height = 0;
        _curYVelocity *= -def.coefficientOfRestitution;
        if (_currentBounceTime > RealBounce && ++_bounceCount <= ChestBounces && Type == LootItemTypes.chestDroplet)
            Icon_OrvAnimator.PlayAnimationName(ANIM_CHEST_BOUNCE, true);
        if (_currentBounceTime > def.finishingBounceTime)
        {
            _currentBounceTime = 0;
            return;
        }
        _initialized = false;
        if (fliesToPlayer)
            FlyToPlayer();
        else if (def.diesAfterBouncing)
            Die();
    }

    /// <summary>The shadow becomes smaller with the height.</summary>
    void ShowShadow(float height)
    {
        var sprites = Type == LootItemTypes.chestDroplet ? chestShadowSprites : shadowSprites;
        if (sprites.Length != shadowDist.Length)
            return;
        for (var i = 0; i < shadowDist.Length; i++)
        {
            if (shadowDist[i] > height)
                Shadow_SpriteRenderer.Sprite = sprites[i];
        }
    }
}
