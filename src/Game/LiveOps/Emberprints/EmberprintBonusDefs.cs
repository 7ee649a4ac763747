namespace Emberway;

public class EmberprintBonusDefs : BaseDataFile
{
    public float twoBonusChance = 40;
    public List<EmberBonusDef> emberBonuses = [];
    public List<EmberBonusDef> loopingBonuses = [];
    public List<EmberBonusDef> dragonBonuses = [];
    public bool renewedEmberprint;
}
