namespace Emberway;

public class FishAnimLookup
{
    public UIOrvAnimClip? clip;
    public int id;
}
