namespace Emberway;

/// <summary>Travels before the hero, draws everybody near into its middle and grinds them there. Bosses stand firm.</summary>
public sealed class SandStorm : BattleEffect
{
    const float PEBBLE_TIMER = 0.2f;
    const float LastPebble = 0.5f;
    const float Ahead = 4;
    const float SideSpeed = 2.5f;
    const float PebbleShrink = 0.95f;

    readonly SandStormData sandStormData = Defs.sandStormData;
    readonly DamageData _damageData;
    readonly float _gravitationRadius;
    readonly List<SandStormMonsterData> _affectedMonsters = [];
    readonly List<Living<GenEffect>> _pebbles = [];
    Living<GenEffect> sandStormEffect;
    float _currentDuration;
    float _damageTimer;
    float _pebbleTimer = PEBBLE_TIMER;

    /// <summary>It has risen.</summary>
    bool _active;

    public SandStorm(Player playerSource, int level, bool fromWeaponSpecial)
        : base(playerSource, level, fromWeaponSpecial)
    {
        var data = sandStormData;
        _damageData = GetDamageData(data.damageData, data.damageBase, data.damageGrowth, data.damageRadiusGrowth);
        _gravitationRadius = data.gravitationRadiusBase + data.gravitationRadiusGrowth * (level - 1);
        _currentDuration = data.durationBase + data.durationGrowth * (level - 1);
        _damageTimer = data.damageRate;
        var twister = Game.CreateGenEffect(Center, GenEffectType.SandStormTwister);
        twister.OnStartIdle = () =>
        {
            twister.OnStartIdle = null;
            _active = true;
        };
        sandStormEffect = twister;
        Audio.PlaySequence(data.soundSequence);
    }

    Vector2 Center => playerSource.Position.AddY(Ahead);

    public override void Tick(float dt)
    {
        if (sandStormEffect.Value is { } twister)
            Follow(twister.Transform, dt);
        if (!_active)
            return;
        CameraController.CameraShake(0.05f, 0.1f);
        BlowPebbles(dt);
        Catch();
        _affectedMonsters.ForEach(caught => caught.Pull(Center, dt));
        _damageTimer -= dt;
        if (_damageTimer <= 0)
        {
            Game.DamageMonstersInRadius(Center, _damageData);
            _damageTimer = sandStormData.damageRate;
        }
        _currentDuration -= dt;
        dead = _currentDuration <= 0;
    }

    /// <summary>Always at the same height before him; sideways it takes its time.</summary>
    void Follow(Transform twister, float dt)
    {
        var from = twister.Position.Vec2();
        var to = new Vector2(float.Lerp(from.X, Center.X, Game.Def.xSmoothingMod), Center.Y);
        twister.SetXY(from.MoveTowards(to, SideSpeed * dt).X, Center.Y);
    }

    void BlowPebbles(float dt)
    {
        _pebbleTimer -= dt;
        if (_pebbleTimer <= 0 && _currentDuration > LastPebble && sandStormEffect.Value is { } twister)
        {
            _pebbleTimer = PEBBLE_TIMER;
            var pebble = Game.CreateGenEffect(
                Center,
                Utils.Random.Bool() ? GenEffectType.Pebbles : GenEffectType.BoomerangParticle1,
                followTransform: twister.Transform
            );
            pebble.currentOffset = Vector2.Zero.RandomCircleOffset(2, 2);
            _pebbles.Add(pebble);
        }
        _pebbles.RemoveAll(DrawIn);
    }

    /// <summary>True when it has reached the middle.</summary>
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
            if (monster.IsAlive() && !monster.IsBoss && !monster.positionContrained && !monster.inSpecial && !monster.inSummonCycle && IsNear(monster))
                _affectedMonsters.Add(new SandStormMonsterData(monster, Center));
        }
    }

    bool IsNear(Monster monster) => Vector2.Distance(monster.ColliderCirclePosition.Vec2(), Center) <= _gravitationRadius + monster.circleCollider.Radius;

    /// <summary>Lets go of the dead, and of those who got out of its reach.</summary>
    bool Holds(SandStormMonsterData caught)
    {
        if (caught.Monster is { } monster && monster.IsAlive() && IsNear(monster))
            return true;
        caught.Release();
        return false;
    }

    public override void Cleanup()
    {
        _affectedMonsters.ForEach(caught => caught.Release());
        GenEffect.IfNotNullKill(ref sandStormEffect);
        GenEffect.IfNotNullKill(_pebbles);
    }
}
