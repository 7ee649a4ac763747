namespace Emberway;

public sealed class AtmosphereLayerDef
{
    public SoundFXType ambientSound;

    public Vector2 windDirection;
    public float windForce;

    /// <summary>How fast the wind grows, and how far.</summary>
    public float windAccel;
    public float windMaxAccel;

    public List<EnviroParticleDef> particles = [];

    /// <summary>One after the other up the section: 0 is the sparsest, 1 the densest.</summary>
    public List<AtmosphereCurve> spawnCurves = [];

    /// <summary>In half widths of the view, or in units with <see cref="useAbsolutes"/>.</summary>
    public float spawnWidth = 1;
    public float spawnHeight;
    public Vector2 spawnOffset;
    public bool useAbsolutes;
    public bool spawnLeftSide = true;
    public bool spawnRightSide = true;
    public bool snapSpawningToCenterPath;

    public bool useSpawnDistance;
    public float spawnDistanceMin;
    public float spawnDistanceMax;
    public float spawnTimeMin = 0.1f;
    public float spawnTimeMax = 1;

    /// <summary>Pairs at a time; the upper bound is never drawn.</summary>
    public int spawnCountMin = 1;
    public int spawnCountMax = 1;
}
