/*
 * Spends spare gold on enchantments for the abilities that the hero has equipped. Offers combines
 * abilities, enchantments and prices from the current game data, and Enchant buys the cheapest
 * offer until none is left. An Offer keeps the level it had when it was created, so progress is
 * seen by comparing it with a newer one.
 */
namespace Emberway.Pilot;

/// <summary>Has the equipped abilities enchanted, the cheapest enchantment first.</summary>
public sealed class Enchanter(Session session)
{
    readonly Walker walker = new(session);

    static CharacterClassInst Hero => PlayerManager.CurrentClassInst!;

    /// <summary>What the equipped abilities offer and the player can spare the gold for.</summary>
    static IEnumerable<Offer> Offers =>
        from ability in Hero.GetAllAbilityInstances()
        where ability.IsEquipped(Hero)
        from listed in ability.def!.enchantments
        let enchantment = AI_DefManager.abilityEnchantmentData.GetDefOfId(listed.id)
        where enchantment is { enabled: true }
        let offer = new Offer(ability, enchantment)
        where offer.IsOpen && Steward.CanSpare(offer.Price)
        select offer;

    public void Enchant()
    {
        if (!Offers.Any())
            return;
        walker.OpenPage("Ability1Button");
        walker.Tap("EnchantButton");
        var page = (SubScreenAbilities_V3)Eyes.View!;
        // The query runs anew on each pass, so the last purchase's effect on gold, level and price
        // is taken into account.
        while (Offers.MinBy(offer => offer.Price) is { } offer)
        {
            // The enchantment cards are looked up on the page after the right ability has been
            // selected.
            if (page.curSelectedAbility?.inst != offer.Ability)
                walker.Tap(page.cmpEquipSlots.Find(slot => slot.inst == offer.Ability)!.gameObject);
            walker.Tap(page.cmpEnchantments.Find(card => card.def == offer.Enchantment)!, offer.Level == 0 ? "BuyButton" : "UpgradeButton");
            session.Expect($"The enchantment {offer.Enchantment.niceName}", () => new Offer(offer.Ability, offer.Enchantment).Level > offer.Level);
        }
    }

    sealed record Offer(AbilityInst Ability, AbilityEnchantment Enchantment)
    {
        /// <summary>0 before it is bought.</summary>
        public int Level { get; } = Ability.GetEnchantmentInst(Enchantment.id)?.level ?? 0;

        /// <summary>
        /// Levels 0 and 1 both ask for the cost of level 1, and level 2 for that of level 2.
        /// </summary>
        public int Price => Enchantment.GetUpgradeCost(Math.Max(Level, 1));

        /// <summary>
        /// The player's level matters only for the first purchase; after that, only the maximum
        /// level limits the offer.
        /// </summary>
        public bool IsOpen => Level == 0 ? PlayerManager.PlayerLevel >= Enchantment.playerReqLevel : Level < Enchantment.maxLevel;
    }
}
