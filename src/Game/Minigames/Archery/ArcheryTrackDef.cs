namespace Emberway;

public class ArcheryTrackDef
{
    public float rowMultiplier;
    public float activationScore;
    public List<ArcheryTargetRarity> targetTypes = [];
}
