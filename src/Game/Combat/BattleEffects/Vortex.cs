namespace Emberway;

/// <summary>Pulls monsters into its centre and damages all nearby ones. Bosses can't be pulled.</summary>
public abstract class Vortex : BattleEffect
{
    const float PEBBLE_TIMER = 0.2f;
    const float LastPebble = 0.5f;
    const float PebbleShrink = 0.95f;

    readonly VortexPull pull;
    readonly List<VortexVictim> _affectedMonsters = [];
    readonly List<Living<GenEffect>> _pebbles = [];
    Living<GenEffect> shown;
    float _currentDuration;
    float _damageTimer;
    float _pebbleTimer = PEBBLE_TIMER;

    /// <summary>The vortex has finished its start animation.</summary>
    bool _active;

    protected Vortex(Player playerSource, int level, bool fromWeaponSpecial, GenEffectType look, VortexPull pull, int variation = -1)
        : base(playerSource, level, fromWeaponSpecial)
    {
        this.pull = pull;
        _currentDuration = pull.DurationBase + pull.DurationGrowth * (level - 1);
        _damageTimer = pull.DamageRate;
        var effect = Game.CreateGenEffect(Center, look, variation);
        effect.OnStartIdle = () =>
        {
            effect.OnStartIdle = null;
            _active = true;
        };
        shown = effect;
    }

    protected abstract Vector2 Center { get; }

    /// <summary>The damage when the creator has given no packet.</summary>
    protected abstract DamageData CreateDamage();

    protected abstract void Follow(Transform shown, float dt);

    protected virtual bool CanPull(Monster monster) => true;

    public override void Tick(float dt)
    {
        if (shown.Value is { } effect)
            Follow(effect.Transform, dt);
        if (!_active)
            return;
        CameraController.CameraShake(0.05f, 0.1f);
        BlowPebbles(dt);
        Catch();
        _affectedMonsters.ForEach(caught => caught.Pull(Center, dt));
        _damageTimer -= dt;
        if (_damageTimer <= 0)
        {
            Game.DamageMonstersInRadius(Center, finalDamageData ??= CreateDamage());
            _damageTimer = pull.DamageRate;
        }
        _currentDuration -= dt;
        dead = _currentDuration <= 0;
    }

    void BlowPebbles(float dt)
    {
        _pebbleTimer -= dt;
        if (_pebbleTimer <= 0 && _currentDuration > LastPebble && shown.Value is { } effect)
        {
            _pebbleTimer = PEBBLE_TIMER;
            var pebble = Game.CreateGenEffect(
                Center,
                Utils.Random.Bool() ? GenEffectType.Pebbles : GenEffectType.BoomerangParticle1,
                followTransform: effect.Transform
            );
            pebble.currentOffset = Vector2.Zero.RandomCircleOffset(2, 2);
            _pebbles.Add(pebble);
        }
        _pebbles.RemoveAll(DrawIn);
    }

    /// <summary>Pulls a particle inwards; returns true when it has reached the centre.</summary>
    static bool DrawIn(Living<GenEffect> blown)
    {
        if (blown.Value is not { } pebble)
            return true;
        pebble.currentOffset *= PebbleShrink;
        var far = pebble.currentOffset.Length();
        pebble.SetAlpha(far / 2);
        if (far > 0.05f)
            return false;
        pebble.Kill(true);
        return true;
    }

    void Catch()
    {
        _affectedMonsters.RemoveAll(caught => !Holds(caught));
        foreach (var monster in ActorFactory.currentOnScreenMonsters)
        {
            if (
                monster.IsAlive()
                && !monster.IsBoss
                && !monster.positionContrained
                && !monster.inSpecial
                && !monster.inSummonCycle
                && CanPull(monster)
                && IsNear(monster)
            )
                _affectedMonsters.Add(new VortexVictim(monster, Center));
        }
    }

    bool IsNear(Monster monster) =>
        Vector2.Distance(monster.ColliderCirclePosition.Vec2(), Center) <= pull.RadiusBase + pull.RadiusGrowth * (level - 1) + monster.circleCollider.Radius;

    /// <summary>Returns false for monsters that are dead or out of range.</summary>
    bool Holds(VortexVictim caught)
    {
        if (caught.Monster is { } monster && monster.IsAlive() && IsNear(monster))
            return true;
        caught.Release();
        return false;
    }

    public override void Cleanup()
    {
        _affectedMonsters.ForEach(caught => caught.Release());
        GenEffect.IfNotNullKill(ref shown);
        GenEffect.IfNotNullKill(_pebbles);
    }
}
