namespace Emberway;

public partial class LureDef
{
    public int id;
    public int itemDefId;
    public int requiredFishScore;
    public int requiredKeyItem = 10;
    public float surfaceEffect = 1;
    public float underEffect = 1;
}
