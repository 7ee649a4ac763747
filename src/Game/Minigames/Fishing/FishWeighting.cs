namespace Emberway;

public class FishWeighting
{
    public int fishId;
    public float weight;
}
