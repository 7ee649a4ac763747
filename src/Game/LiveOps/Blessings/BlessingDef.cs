namespace Emberway;

public class BlessingDef
{
    public string name = "";
    public int id;
    public bool disabled;
    public int requiredLevel = -1;
    public AttributeChangeDef[] Attributes = [];
    public CurrencyType currencyType;
    public AnimPaletteType onPurchaseAnim;
    public int cost;
    public int durationMinutes;
    public bool allowFreeUse;
    public int freeUseIntervalHours;
}
