namespace Emberway;

public sealed class OpenMerchantRequest : AuthenticatedServerRequest
{
    public int merchantId;
    public int playerLevel;
}
