namespace Emberway;

/// <summary>How a bomb flies and explodes.</summary>
public sealed class BombDef : OrvData
{
    /// <summary>Degrees a second.</summary>
    public float minRotationSpeed = 180;
    public float maxRotationSpeed = 540;

    /// <summary>The part of the distance that the bomb has covered. The shadow follows later, which gives the bomb its height.</summary>
    public Curve bombCurve = Curve.Linear();
    public Curve shadowCurve = Curve.Linear();

    public DamageData damageData = new();
    public EffectType explosionEffect;
    public SoundFXType explosionSound = SoundFXType.None;
    public ParticleTrail trail = new();
}
