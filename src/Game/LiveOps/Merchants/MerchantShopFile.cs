namespace Emberway;

public class MerchantShopFile : BaseDataFile
{
    public int merchRefreshGemCostPer10Min = 5;
    public int merchRefreshGemCostMax = 10;
    public MerchantShopDef[] defs = [];
}
