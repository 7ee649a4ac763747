using Emberway.Engine;

namespace Emberway.Pilot;

/// <summary>Puts a hero of a given level onto a road, for plays that want to know one road and not a life.</summary>
public static class Guest
{
    static readonly EquipSlotType[] slots = [EquipSlotType.Weapon, EquipSlotType.Armor, EquipSlotType.Helmet, EquipSlotType.Accessory];

    public static StartGameParams Road(int area, int difficulty)
    {
        foreach (var zone in Game.Def.AdventureMap.mapZoneDefs)
        {
            foreach (var place in zone.areas)
            {
                if (place.def?.id == area)
                    return new StartGameParams(StartGameType.MapMode, place.def, place.difficulties[difficulty], place, zone, StartGameEntryPoint.MapMode);
            }
        }
        throw new ArgumentException($"There is no area {area}");
    }

    /// <summary>With the best that his level can wear, of the kinds that his class knows.</summary>
    public static void Dress(int level)
    {
        var hero = PlayerManager.CurrentClassInst!;
        hero.level = level;
        foreach (var slot in slots)
        {
            var best = DefManager.GetAllGearDefs().Where(def => def.enabled && def.requiredLevel <= level && new GearInstance { gearDefId = def.id }.GetEquipSlotType() == slot
                && new GearInstance { gearDefId = def.id }.Init().CanEquip(hero, out _)).MaxBy(def => def.sortOrder);
            if (best is null)
                continue;
            PlayerManager.AddGearInstance(DefManager.GenerateGearInstance(best, Rarity.Basic, best.requiredLevel));
            hero.Equip(slot, 0, best.id);
        }
        PlayerManager.RefreshDisplayData();
    }

    public static RunReport Play(Session session, Skill skill, int area, int difficulty)
    {
        Game.InitiateGameLaunchSequence(Road(area, difficulty), 0);
        session.Until(() => Game.state == GameState.Playing && UI.IsInHud() && !Game.startingGame, 20);
        return new Fighter(session, skill).Run();
    }
}
