namespace Emberway;

public class SinWaveArgs
{
    public Vector2 sinAxis = new(1, 0);
    public bool randomFlipAxis = true;
    public float speedMin;
    public float speedMax = 0.1f;
    public float speedGrowthMin = 0.2f;
    public float speedGrowthMax = 0.6f;
    public float speedCap = 6;
    public float frequencyMin = 0.5f;
    public float frequencyMax = 2;
    public float frequencyGrowthMin;
    public float frequencyGrowthMax;
    public float frequencyCap;
    public float magnitudeMin = 0.01f;
    public float magnitudeMax = 0.05f;
    public float magnitudeGrowthMin = 0.01f;
    public float magnitudeGrowthMax = 0.04f;
    public float magnitudeCap = 1;
}
