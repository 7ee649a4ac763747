namespace Emberway;

public partial class ArcheryTrackDef
{
    public float rowMultiplier;
    public float activationScore;
    public List<ArcheryTargetRarity> targetTypes = [];
}
