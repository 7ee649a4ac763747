/*
 * Names the stages of a droplet, numbered upward from alive to dead.
 */
namespace Emberway;

public enum LootDropletState
{
    Alive = 0,
    Dying = 1,
    Dead = 2,
}
