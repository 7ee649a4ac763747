/*
 * Indexes the gold and event currency items by id. Initialize must run after both lists are
 * filled; until then the lookups return null, as for an unknown id.
 */
namespace Emberway;

public partial class IAPShopDataFile
{
    Dictionary<int, IAPShopGoldItemDef> goldItemsById = [];
    Dictionary<int, IAPShopEventCurrencyDef> eventItemsById = [];

    public void Initialize()
    {
        goldItemsById = goldItems.FirstBy(offer => offer.id);
        eventItemsById = eventItems.FirstBy(offer => offer.id);
    }

    public IAPShopGoldItemDef? GetGoldItem(int id) => goldItemsById.GetValueOrDefault(id);

    public IAPShopEventCurrencyDef? GetEventItem(int id) => eventItemsById.GetValueOrDefault(id);
}
