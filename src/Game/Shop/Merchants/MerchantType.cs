namespace Emberway;

public enum MerchantType
{
    MerchantDefID0 = 0,
    MerchantDefID1 = 1,
    MerchantDefID2 = 2,
    MerchantDefID3 = 3,
    MerchantDefID4 = 4,
    MerchantDefID5 = 5,
    MerchantDefID6 = 6,
    MerchantDefID7 = 7,
}
