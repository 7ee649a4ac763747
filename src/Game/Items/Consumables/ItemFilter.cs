namespace Emberway;

public partial class ItemFilter
{
    public List<int> ids = [];
    public List<Rarity> raritys = [];
    public List<ItemType> types = [];
    public List<ItemSubtype> subtypes = [];
    public List<ItemSharedCooldownType> cooldownTypes = [];
    public List<CurrencyType> currencyTypes = [];
}
