namespace Emberway;

/// <summary>Asks what stands on the shop's changing shelves.</summary>
public sealed class LoadIAPShopStockRequest : AuthenticatedServerRequest;
