namespace Emberway;

/// <summary>Clips that several views share.</summary>
public partial class UIOrvAnimClips : OrvData
{
    public UIOrvAnimClip? gemsClip;
    public UIOrvAnimClip? coinsClip;
    public UIOrvAnimClip? bossHpAppear;
    public UIOrvAnimClip? bossHPDisapear;
}
