namespace Emberway;

/// <summary>Waves and glints that drift over the pond.</summary>
public sealed class FishAmbienceEffectInst
{
    readonly FishAmbienceEffectDef _baseDef;
    readonly Vector2 _moveNormal;
    readonly float _moveSpeed;
    float _spawnTimer;

    public FishAmbienceEffectInst(FishAmbienceEffectDef def, Vector2 current)
    {
        _baseDef = def;
        _moveNormal = current == Vector2.Zero ? Vector2.Zero : Vector2.Normalize(current);
        _moveSpeed = def.currentCoefficient * current.Length();
        ResetTimer();
    }

    void ResetTimer() => _spawnTimer = Rng.Range(_baseDef.minEmitWait, _baseDef.maxEmitWait);

    public void Tick(float dt)
    {
        if (!Game.DecrementTimer(ref _spawnTimer, dt))
            return;
        Game.CreateGenEffect(FishingManager.effectBounds.RandomPointWithinBounds(), _baseDef.effect).SetMoveDirection(_moveNormal, _moveSpeed);
        ResetTimer();
    }
}
