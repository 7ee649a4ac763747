namespace Emberway;

/// <summary>Gifts that a developer makes himself.</summary>
public sealed partial class LocalGateway
{
    const int LuresOfAKind = 10;

    /// <summary>For players there is no such service.</summary>
    static BaseServerResponse? AnswerDeveloper(BaseServerRequest request)
    {
        if (!ScreenDebug.IsDeveloper)
            return null;
        BaseServerResponse? reply = request switch
        {
            DEBUG_GiveItemRequest item => Give(item),
            DEBUG_GiveGearRequest gear => Give(gear),
            DEBUG_GiveAllGearRequest => GiveAllGear(),
            DEBUG_UnlockVellTownRequest town => Populate(town),
            DEBUG_BasicRequest { function: "DebugService.GiveAllKeyItems" } => GiveKeyItems(_ => true),
            DEBUG_BasicRequest { function: "DebugService.GiveAllPlayerPerks" } => GivePerks(),
            DEBUG_BasicRequest { function: "DebugService.BecomeAnAngler" } => EquipAngler(),
            _ => null,
        };
        if (reply is not null)
            PlayerManager.SavePlayerData(false);
        return reply;
    }

    static DEBUG_GiveItemResponse Give(DEBUG_GiveItemRequest request)
    {
        if (DefManager.GetItemDef(request.itemDefId) is null || request.count < 0)
            return new();
        if (request.count > 0)
            PlayerManager.AddItems(new ItemInst { itemDefId = request.itemDefId, count = request.count }, true, false, false);
        return new() { success = true, itemInst = PlayerManager.GetItemInstance(request.itemDefId)?.CloneIt() };
    }

    static DEBUG_GiveGearResponse Give(DEBUG_GiveGearRequest request)
    {
        if (
            DefManager.GetGearDef(request.gearDefId) is not { } def
            || request.rarity is < (int)Rarity.Basic or > (int)Rarity.Legendary
            || request.level < 0
            || request.level > DefManager.MaxLevel
        )
            return new();
        var gear = DefManager.GenerateGearInstance(def, (Rarity)request.rarity, request.level);
        gear.level = request.level;
        gear.DO_NOT_USE_isNew = true;
        PlayerManager.AddGearInstance(gear);
        return new() { success = true, gearInst = PlayerManager.GetGearById(def.id) };
    }

    static DEBUG_GiveAllGearResponse GiveAllGear()
    {
        foreach (var def in DefManager.GetAllGearDefs())
            PlayerManager.AddGearInstance(DefManager.GenerateGearInstance(def, Rarity.Basic, def.requiredLevel));
        return new() { success = true };
    }

    static DEBUG_BasicResponse Populate(DEBUG_UnlockVellTownRequest request)
    {
        PlayerManager.npcStateData.ReloadNPCTracking(request.json);
        PlayerManager.keyItems.TryUnlockInst(0);
        return new() { success = true };
    }

    static DEBUG_BasicResponse GiveKeyItems(Func<KeyItemDef, bool> wanted)
    {
        foreach (var def in DefManager.keyItemDefs.Values.Where(def => wanted(def) && !PlayerManager.keyItems.HasKeyItem(def.id)))
            PlayerManager.keyItems.AddKeyItem(new KeyItemInst { keyItemId = def.id, isNew = true });
        return new() { success = true };
    }

    static DEBUG_BasicResponse GivePerks()
    {
        foreach (var def in DefManager.GetAllPlayerPerkDefs().Where(def => !PlayerManager.HasPlayerPerk(def.id)))
            PlayerManager.AddPlayerPerkInstance(new PlayerPerkInst { perkDefId = def.id, isNew = true });
        return new() { success = true };
    }

    /// <summary>All rods, and every kind of lure.</summary>
    static DEBUG_BasicResponse EquipAngler()
    {
        foreach (var lure in DefManager.fishingDefFile.lures)
            PlayerManager.AddItems(new ItemInst { itemDefId = lure.itemDefId, count = LuresOfAKind }, true, false, false);
        return GiveKeyItems(def => def.category == KeyItemCategory.FishingRod);
    }
}
