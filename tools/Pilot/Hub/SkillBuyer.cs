namespace Emberway.Pilot;

/// <summary>Spends skill points, fills the ability slots, and raises the equipped abilities.</summary>
public sealed class SkillBuyer(Session session)
{
    readonly Walker walker = new(session);

    static CharacterClassInst Hero => PlayerManager.CurrentClassInst!;

    public void SpendPoints()
    {
        if (Hero.skillPoints == 0)
            return;
        walker.OpenPage("SkillButton");
        while (((SubScreenSkills_V3)Eyes.View!).SkillTree_UISkillTree.currentSkills.Where(CanRaise).MinBy(slot => slot.SkillInst!.level) is { } slot)
        {
            var before = Hero.skillPoints;
            walker.Tap(slot.button.Object);
            walker.Tap("UpgradeButton");
            session.Expect("A raised skill", () => Hero.skillPoints < before);
            walker.ReadUntil("The skills", () => Eyes.View is SubScreenSkills_V3);
        }
    }

    static bool CanRaise(CmpSkillSlot slot) => slot is { locked: false, Maxed: false, SkillInst: not null } && slot.skillDef!.costPerLevel <= Hero.skillPoints;

    static AbilityInst? Cheapest =>
        Hero.GetAllAbilityInstances().Where(ability => ability.IsEquipped(Hero) && !ability.MaxLevel).MinBy(ability => ability.UpgradeCost);

    static bool WantsToRaise => Cheapest is { } ability && Steward.CanSpare(ability.UpgradeCost);

    public void Study()
    {
        if (!Hero.HasOpenEquipSlot(EquipSlotType.Ability, out _) && !WantsToRaise)
            return;
        walker.OpenPage("Ability1Button");
        var page = (SubScreenAbilities_V3)Eyes.View!;
        while (
            Hero.HasOpenEquipSlot(EquipSlotType.Ability, out var slot)
            && page.Cells.Where(CanTakeAlong).OrderBy(cell => cell.owned ? 0 : cell.def!.UnlockCost).FirstOrDefault() is { } cell
        )
            TakeAlong(page, cell, slot);
        while (WantsToRaise)
            Raise(page, Cheapest!);
    }

    static bool CanTakeAlong(CmpAbility cell) =>
        cell.inst is { } known ? !known.IsEquipped(Hero) : cell.canPurchase && cell.def!.UnlockCost <= PlayerManager.Gold;

    void TakeAlong(SubScreenAbilities_V3 page, CmpAbility cell, int slot)
    {
        walker.Tap(cell.gameObject);
        if (!cell.owned)
            walker.Tap("BuyButton");
        if (cell.inst?.IsEquipped(Hero) == false)
        {
            walker.Tap("EquipButton");
            walker.Tap(page.cmpEquipSlots[slot].gameObject);
        }
        session.Expect($"Ability {cell.def!.id} in a slot", () => cell.inst?.IsEquipped(Hero) == true);
    }

    void Raise(SubScreenAbilities_V3 page, AbilityInst ability)
    {
        var before = ability.level;
        walker.Tap(page.Cells.First(cell => cell.inst == ability).gameObject);
        walker.Tap("UpgradeButton");
        session.Expect("A raised ability", () => ability.level > before);
    }
}
