namespace Emberway;

/// <summary>Whom the player deals with.</summary>
public sealed partial class MerchantContent : UIRequest
{
    public MerchantShopDef? merchantDef;
}
