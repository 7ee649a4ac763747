namespace Emberway;

public static partial class PlayerManager
{
    /// <summary>The hero of the process, from the moment he is created.</summary>
    public static IProfileHero? hero;

    /// <summary>What the hero's attribute adds to a whole number; nothing while there is no hero.</summary>
    public static int HeroValue(Attrib attribute) => (int)(hero?.GetAttributeValue(attribute) ?? 0);

    /// <summary>Experience as the hero's attributes raise it. The run counts it even when he can't learn from it.</summary>
    public static void AddXp(float xp, bool showEffect)
    {
        var rate = hero?.GetAttributeValue(Attrib.XPRate) ?? 0;
        var increase = hero?.GetAttributeValue(Attrib.XPRateIncrease) ?? 0;
        var gained = (rate / 100 + 1) * xp * (increase / 100 + 1);
        if (Game.currentStats is { } run)
            run.xpEarned += gained;
        SaveSoon();
        if (CurrentClassInst is not { } current || hero?.CanGainXP() == false || !current.AddXp(gained, showEffect))
            return;
        hero?.RefreshAttributes();
        hero?.ResetHP();
        CheckForNewUnlocks();
        Game.SyncCurrrentBattleState(null);
    }

    public static void HandleMonsterDeath(MonsterDef def, bool isElite) => monsterMastery.AddMonsterKill(def, isElite);

    public static void CreateBattleItem(int slotIndex)
    {
        if (CurrentClassInst is not { } current)
            return;
        var item = GetItemInstance((int)current.GetInstanceIdForSlot(EquipSlotType.Item, slotIndex));
        item?.RefreshEquipCount(current);
        hero?.SetBattleItem(slotIndex, item);
    }

    /// <summary>At the start of a run.</summary>
    public static void CreateBattleItems()
    {
        for (var slot = 0; slot < EquipSlot.MAX_ITEM_SLOTS; slot++)
            CreateBattleItem(slot);
    }

    /// <summary>Whether a piece beats the one worn in its place: weapons by damage a second, armour and helmets by defence.</summary>
    public static bool EquippableGearBetterThanEquipped(GearInstance gear, CharacterClassInst character)
    {
        if (!CharacterClassInst.CanEquipGearSubtype(gear.GearDef.subtype))
            return false;
        return gear.GearDef.type switch
        {
            GearType.Weapon => hero is not null && hero.GetDPSWith(gear) > (character.GetWeapon() is { } worn ? hero.GetDPSWith(worn) : 0),
            GearType.Armor => Defense(gear) > Defense(character.GetArmor()),
            GearType.Helmet => Defense(gear) > Defense(character.GetHelmet()),
            _ => false,
        };

        static float Defense(GearInstance? piece) =>
            piece is null ? 0 : piece.GearDef.def + piece.GearDef.attribs.Where(bonus => bonus.attribute == Attrib.Defense).Sum(bonus => bonus.value);
    }
}
