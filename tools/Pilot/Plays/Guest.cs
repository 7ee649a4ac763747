namespace Emberway.Pilot;

/// <summary>A hero who is given levels and gear at once, to test a single road without playing up to it.</summary>
public static class Guest
{
    /// <summary>The level at which the hero has gold for all levels of an ability.</summary>
    const int FullyGrown = 60;

    static readonly GearType[] worn = [GearType.Weapon, GearType.Armor, GearType.Helmet, GearType.Accessory];

    /// <summary>
    /// Gives the hero the best plain gear for the level, the first abilities of the class, all skill points unspent, and a beginner's potions.
    /// </summary>
    public static void Become(CharacterClass kind, int level)
    {
        if (PlayerManager.GetClassInstance(kind) is null)
            PlayerManager.AddClassInstance(Game.NewClass(kind));
        Game.SetPlayerLevelUpCallbacks();
        var hero = PlayerManager.GetClassInstance(kind)!;
        (hero.level, hero.currentXp) = (level, 0);
        PlayerManager.TrySwitchCharacter(kind);
        foreach (var type in worn)
            Equip(hero, type);
        Teach(hero);
        PlayerManager.RefreshDisplayData();
        PlatformManager.saveData!.playerData.numHealthPotions = DefManager.globalPlayerDataFile.startingHealthPotions;
        Rest();
    }

    public static void Rest() => PlayerManager.ModifyEnergy(PlayerManager.MaxEnergy, false);

    /// <summary>Gives the hero so much that every button of the hub has something to do. The bags are full.</summary>
    public static void BecomeRich(Session session, int level)
    {
        new Walker(session).GoHome();
        Become(CharacterClass.Adventurer, level);
        PlayerManager.CurrentClassInst!.skillPoints = level;
        PlayerManager.CheckForNewClasses();
        PlayerManager.ModifyGold(level * 5000, true);
        PlayerManager.ModifyGems(level * 50);
        PlayerManager.ModifyEnergy(1000, true);
        // The stone that opens the town, and a person there who has just come home.
        PlayerManager.keyItems.AddKeyItem(new KeyItemInst { keyItemId = 0 });
        PlayerManager.npcStateData.UpdateNPCState(Character.Moxy, NPCStateType.InTown);
        FindEverything();
        var chests = DefManager.GetAllChestDefs();
        for (var id = 1; PlayerManager.HasEnoughRoomForNewGear(1); id++)
            PlayerManager.AddChestInstance(
                new ChestInst
                {
                    id = id,
                    defId = chests[id % chests.Count].id,
                    level = level,
                    areaId = 1,
                }
            );
    }

    /// <summary>Two of each item, the first tool, one monster for the bestiary, and everything that is found behind doors on the road.</summary>
    static void FindEverything()
    {
        foreach (var item in DefManager.GetAllItemDefs())
            PlayerManager.AddItems(new ItemInst { itemDefId = item.id, count = 2 }, setNewFlag: false, tryToEquip: false, refreshEquipCount: false);
        PlayerManager.AddToolInstance(new ToolInst { level = 1 }, true);
        PlayerManager.HandleMonsterDeath(Game.Def.MonsterDefs.GetDefOfId(MonsterDefs.LIL_GOB_ID)!, false);
        foreach (var game in DefManager.miniGameDataFile.minigames)
            PlayerManager.DiscoverMinigame(game.id, null);
        foreach (var dungeon in Enum.GetValues<DungeonId>())
            PlayerManager.DiscoverDungeon(dungeon, null);
        PlatformManager.saveData!.playerData.mapCompletion.completionStars = 1;
    }

    static void Equip(CharacterClassInst hero, GearType type)
    {
        if (DefManager.GetGearDefsOfType(type).Where(def => def.requiredLevel <= hero.level).MaxBy(GearBuyer.Worth) is { } best)
            Wear(best);
    }

    public static void Wear(GearDef def)
    {
        if (PlayerManager.GetGearById(def.id) is null)
            PlayerManager.AddGearInstance(DefManager.GenerateGearInstance(def, Rarity.Basic, def.requiredLevel));
        PlayerManager.GetGearById(def.id)!.EquipOnCurrentClass();
    }

    static void Teach(CharacterClassInst hero)
    {
        // A hero with more intelligence than strength uses spells.
        var casts = Game.player.GetAttributeValue(Attrib.Intelligence) > Game.player.GetAttributeValue(Attrib.Strength);
        var known = DefManager
            .GetAbilitiesForClass(hero.classDefId)!
            .Where(ability => DefManager.GetAbilityDef(ability.abilityDefId) is { } def && def.playerReqLevel <= hero.level)
            .OrderByDescending(ability => (DefManager.GetAbilityDef(ability.abilityDefId)?.damageType == AbilityDamageType.MATK) == casts)
            .Select(ability => ability.abilityDefId)
            .Take(Math.Min(CharacterClassInst.STARTING_ABILITY_SLOTS, 1 + hero.level / 6))
            .ToList();
        hero.TryAddingAbilities(known, false);
        for (var i = 0; i < known.Count; i++)
            hero.Equip(EquipSlotType.Ability, i, known[i]);
    }

    /// <summary>Teaches the hero only this ability, at the highest level that a hero of this level can afford; -1 for none.</summary>
    public static void Know(int ability)
    {
        var hero = PlayerManager.CurrentClassInst!;
        hero.TryAddingAbilities([ability], false);
        if (hero.GetAbilityInstance(ability) is { } learnt)
            learnt.level = Math.Clamp(learnt.def!.maxUpgradeLevel * hero.level / FullyGrown, 1, learnt.def.maxUpgradeLevel);
        for (var slot = 0; slot < CharacterClassInst.STARTING_ABILITY_SLOTS; slot++)
            hero.Equip(EquipSlotType.Ability, slot, slot == 0 ? ability : -1);
    }

    /// <summary>Also plays roads that aren't open yet.</summary>
    public static RunReport Play(Session session, Skill skill, Road road)
    {
        Game.InitiateGameLaunchSequence(road.Start, 0);
        session.Expect($"The road {road}", () => Eyes.IsOnRoad, 20);
        return new Fighter(session, skill).Run();
    }
}
