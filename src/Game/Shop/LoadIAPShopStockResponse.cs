namespace Emberway;

public sealed class LoadIAPShopStockResponse : BaseServerResponse
{
    public bool success;
    public ShopStock stock = new();
}
