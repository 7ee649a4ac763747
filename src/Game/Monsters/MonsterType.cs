namespace Emberway;

public enum MonsterType
{
    Goblin = 0,
    Avian = 1,
    Undead = 2,
    Machine = 3,
    Monster = 4,
    Beast = 5,
    Elemental = 6,
    Troll = 7,
    Human = 8,
    Dragon = 9,
    Kobold = 10,
    Insectoid = 11,
    InnocentAnimal = 12,
    Elf = 13,
    Slime = 14,
    Fungi = 15,
    Count = 16,
}
