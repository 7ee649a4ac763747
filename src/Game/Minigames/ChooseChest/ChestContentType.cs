namespace Emberway;

public enum ChestContentType
{
    Coin = 0,
    Bomb = 1,
}
