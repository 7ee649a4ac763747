/*
 * Names the tabs at which the hero's status can be asked to open.
 */
namespace Emberway;

public enum PlayerStatusTab
{
    Status = 0,
    Quests = 1,
    Map = 2,
    Events = 3,
}
