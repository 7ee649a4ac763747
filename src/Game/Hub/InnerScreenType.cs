namespace Emberway;

public enum InnerScreenType
{
    InnerScreenPlayer_V3 = 0,
    InnerScreenBattle = 1,
    InnerScreenShop = 2,
    InnerScreenEvent = 3,
    COUNT = 4,
}
