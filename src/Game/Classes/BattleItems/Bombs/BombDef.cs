namespace Emberway;

/// <summary>How a bomb flies and bursts.</summary>
public sealed class BombDef : OrvData
{
    /// <summary>Degrees a second.</summary>
    public float minRotationSpeed = 180;
    public float maxRotationSpeed = 540;

    /// <summary>How much of the way it has come. Its shadow lags behind: that is its height.</summary>
    public Curve bombCurve = Curve.Linear();
    public Curve shadowCurve = Curve.Linear();

    public DamageData damageData = new();
    public EffectType explosionEffect;
    public SoundFXType explosionSound = SoundFXType.None;
    public ParticleTrail trail = new();
}
