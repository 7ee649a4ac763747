namespace Emberway;

public partial class EmberprintSettingsDef
{
    public Areas areaId;
    public int cost;
    public bool ads;
}
