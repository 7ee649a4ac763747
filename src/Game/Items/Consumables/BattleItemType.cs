namespace Emberway;

/// <summary>The bombs that the hero throws. Each has a template of its name; those that are items have the item's number.</summary>
public enum BattleItemType
{
    IceBomb = -6,
    Snowball = -5,
    BomboldBomb = -4,
    PoisonBomb = -3,
    ScatterBombSmall = -2,
    ScatterBomb = -1,
    Bomb = 0,
    MagicBomb = 1,
    MegaBomb = 2,
    Count = 3,
}
