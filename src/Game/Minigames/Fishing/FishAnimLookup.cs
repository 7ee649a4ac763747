namespace Emberway;

public partial class FishAnimLookup
{
    public UIOrvAnimClip? clip;
    public int id;
}
