namespace Emberway;

/// <summary>Requests the changing goods of the shop.</summary>
public sealed class LoadIAPShopStockRequest : AuthenticatedServerRequest;
