/*
 * Describes one bonus: the status effect it applies, its roll weight and its looks.
 */
namespace Emberway;

public class EmberBonusDef
{
    public int id;
    public bool disabled;
    public Rarity rarity;
    public bool isLooping;
    public int weight = 1;
    public SpawnableStatusEffect statusEffect = new();
    public string iconString = "";
    public bool isDragonBonus;
}
