namespace Emberway;

public enum BattleToolType
{
    None = -1,
    Boomerang = 0,
    MagicBow = 1,
    ArcaneSpellbook = 2,
    Caltrops = 3,
    AncientUrn = 4,
    MegaHammer = 5,
}
