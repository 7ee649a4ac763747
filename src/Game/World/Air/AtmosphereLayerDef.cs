namespace Emberway;

public sealed class AtmosphereLayerDef
{
    public SoundFXType ambientSound;

    public Vector2 windDirection;
    public float windForce;

    /// <summary>How fast the wind accelerates, and its limit.</summary>
    public float windAccel;
    public float windMaxAccel;

    public List<EnviroParticleDef> particles = [];

    /// <summary>Curves that follow each other up the section: 0 is the lowest density, 1 the highest.</summary>
    public List<AtmosphereCurve> spawnCurves = [];

    /// <summary>In multiples of half the view's width, or in units with <see cref="useAbsolutes"/>.</summary>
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

    /// <summary>The number of pairs that spawn together; the maximum is exclusive.</summary>
    public int spawnCountMin = 1;
    public int spawnCountMax = 1;
}
