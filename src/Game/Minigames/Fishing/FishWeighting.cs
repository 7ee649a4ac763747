namespace Emberway;

public partial class FishWeighting
{
    public int fishId;
    public float weight;
}
