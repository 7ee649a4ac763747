namespace Emberway;

public class AzureData
{
    public string azureTemplate = "";
    public Vector2 startOffset;
    public Vector2 endOffset;
    public float duration;
    public float damagePositionOffset;
    public float damageBase;
    public float damageGrowth;
    public DamageData damageData = new();
    public SoundSequenceType soundSequence;
}
