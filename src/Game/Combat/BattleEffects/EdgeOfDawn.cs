namespace Emberway;

/// <summary>A giant axe that strikes everybody on the screen.</summary>
public sealed class EdgeOfDawn : BattleEffect
{
    const float _swingTime = 0.23f;
    const float _swingOffset = 4;
    const float _horizontalOffset = 1;
    const float _verticalOffset = 2;
    const float FlashTime = 0.3f;
    static readonly Vector2 _impactOffset = new(-1.06f, -2.28f);
    static readonly Vector2 _crackOffset = new(-0.86f, -1.85f);

    readonly Vector2 _targetPos;
    float _animtimer = 0.3f;
    float afterglow = FlashTime;
    Living<GenEffect> _edgeOfDawnEffect;

    /// <summary>The axe is held up for a moment before it comes down.</summary>
    Vector2 _offset => new(_horizontalOffset, _verticalOffset + _swingOffset * Math.Clamp(_animtimer / _swingTime, 0, 1));

    public EdgeOfDawn(Player playerSource, int level, Vector2 targetPosition, bool fromWeaponSpecial)
        : base(playerSource, level, fromWeaponSpecial, SoundFXType.BattleEffectEdgeOfDawn)
    {
        _targetPos = targetPosition;
        _edgeOfDawnEffect = Game.CreateGenEffect(targetPosition + _offset, GenEffectType.EdgeOfDawnAxe);
        Audio.PlaySequence(Defs.edgeOfDawnData.soundSequence);
    }

    public override void Tick(float dt)
    {
        if (_animtimer <= 0)
        {
            afterglow -= dt;
            dead = afterglow <= 0;
            return;
        }
        _animtimer -= dt;
        _edgeOfDawnEffect.Value?.Transform.SetXY(_targetPos + _offset);
        if (_animtimer <= 0)
            Strike();
    }

    void Strike()
    {
        Game.CreateGenEffect(_targetPos + _offset + _crackOffset, GenEffectType.EdgeOfDawnCrack);
        Game.CreateGenEffect(_targetPos + _offset + _impactOffset, GenEffectType.EdgeOfDawnImpactBurst);
        var data = Defs.edgeOfDawnData;
        foreach (var monster in ActorFactory.currentOnScreenMonsters.ToArray())
            monster.TakeDamage(GetDamageData(data.damageData, data.damageBase, data.damageGrowth), null);
        _edgeOfDawnEffect.Value?.orvSpriteMain.Highlight(Color.White, 1, FlashTime);
    }

    public override void Cleanup() => GenEffect.IfNotNullKill(ref _edgeOfDawnEffect);
}
