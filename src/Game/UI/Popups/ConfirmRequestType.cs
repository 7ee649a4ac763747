namespace Emberway;

public enum ConfirmRequestType
{
    YesNo = 0,
    OK = 1,
    GoldPurchase = 2,
    Error = 3,
}
