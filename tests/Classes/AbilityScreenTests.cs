using Emberway.Engine;

namespace Emberway.Tests.Classes;

public sealed class AbilityScreenTests : LearningTest
{
    const int Slash = 6;
    const int Hammer = 4;
    const int Ravens = 5;
    const int PoisonFlow = 9;

    static SubScreenAbilities_V3 View => SubScreenAbilities_V3.instance!;

    static long InSlot(int index) => Wearer.GetInstanceIdForSlot(EquipSlotType.Ability, index);

    /// <summary>Red marks prices that the player can't pay.</summary>
    static UILabelColorType ColorOf(string price) => Run.TestGame.Find($"{View.Name}/{price}").Get<OrvLabel>()!.newStyle.color;

    static void Choose(int ability) => View.Cells.First(cell => cell.def!.id == ability).Clicked();

    static AbilityInst Learn(int ability)
    {
        Wearer.TryAddingAbilities([ability], false);
        return Wearer.GetAbilityInstance(ability)!;
    }

    [Fact]
    public void A_missing_ability_shows_how_to_get_it()
    {
        OpenFromHeroTab("Ability3Button");
        Assert.Equal(
            ("Slash", DefManager.GetMapZoneArea(1)!.Name, "Difficulty Normal"),
            (Shown("TitleLabel"), Shown("UnlockAreaLabel"), Shown("UnlockDifficultyLabel"))
        );
        Assert.Equal((null, null, null), (Shown("BuyButton"), Shown("EquipButton"), Shown("UpgradeButton")));
        Choose(PoisonFlow);
        Assert.Equal(("Needs level 18", null, null), (Shown("RequirementLabel"), Shown("BuyButton"), Shown("UnlockAreaLabel")));
        Press("EnchantButton");
        Assert.Equal((null, "Back"), (Shown("EquipButton"), Shown("EnchantLabel")));
        Assert.Empty(game.Complaints);
    }

    [Fact]
    public void An_ability_is_bought_and_raised_for_exactly_its_price_and_not_for_less()
    {
        var price = DefManager.GetAbilityDef(Ravens)!.UnlockCost;
        PlayerManager.ModifyGold(price - 1, false);
        OpenFromHeroTab("Ability1Button");
        Choose(Ravens);
        Press("BuyButton");
        Answer("No");
        Assert.Null(Wearer.GetAbilityInstance(Ravens));

        PlayerManager.ModifyGold(1, false);
        Press("BuyButton");
        Assert.Equal(("Lv 1/20", null, UILabelColorType.Red), (Shown("LevelLabel"), Shown("BuyButton"), ColorOf("UpgradeLabel")));
        PlayerManager.ModifyGold(Wearer.GetAbilityInstance(Ravens)!.UpgradeCost, false);
        Press("UpgradeButton");
        Assert.StartsWith("2/", Shown("PowerLabel"));
        Restart();
        Assert.Equal((2, false, 0), (Wearer.GetAbilityInstance(Ravens)!.level, Wearer.HasNewAbilities(), PlayerManager.Gold));
    }

    [Fact]
    public void Descriptions_of_the_next_ability_level_contain_no_zero_bonus() =>
        Assert.All(DefManager.GetAllAbilityDefs(), def => Assert.DoesNotMatch(@"\][+-]?0(\.0+)?[%s]?\[|[{}]", def.LocalizedNextDescription));

    [Fact]
    public void An_ability_at_its_maximum_level_has_no_upgrade_button()
    {
        var slash = Learn(Slash);
        slash.level = slash.def!.maxUpgradeLevel - 1;
        PlayerManager.ModifyGold(slash.UpgradeCost + 1, false);
        OpenFromHeroTab("Ability1Button");
        Assert.Equal(UILabelColorType.White, ColorOf("UpgradeLabel"));
        Press("UpgradeButton");
        Assert.Equal(("Max", null, "", 1), (Shown("LevelLabel"), Shown("UpgradeButton"), Shown("NextDescriptionLabel"), PlayerManager.Gold));
    }

    [Fact]
    public void An_ability_takes_the_slot_that_is_chosen_for_it_and_only_one()
    {
        Learn(Slash).EquipOnCurrentClass(1);
        Learn(Hammer);
        OpenFromHeroTab("Ability2Button");
        Press("EquipButton");
        Assert.False(View.InEquipMode);

        Choose(Hammer);
        Press("EquipButton");
        Press("CancelButton");
        game.Tap(View.cmpEquipSlots[1].gameObject);
        Assert.Equal((Slash, "Slash"), (InSlot(1), Shown("TitleLabel")));

        Choose(Hammer);
        Press("EquipButton");
        Assert.Equal(("Choose a slot", null), (Shown("CurrentAbilitiesLabel"), Shown("EquipButton")));
        game.Tap(View.cmpEquipSlots[1].gameObject);
        Assert.Equal((false, "button_small_grey"), (View.InEquipMode, Shown("EquipButton")));
        game.Tap(Key.Escape);
        game.Until(() => !UI.IsShowingSubscreen());
        game.Steps(2);
        Assert.Equal($"Abilities/ability_icon_{Hammer}", Run.TestGame.Find("Ability2Icon").Get<UISprite>()!.Sprite);
        Restart();
        Assert.Equal((-1, Hammer, -1), (InSlot(0), InSlot(1), InSlot(2)));
    }

    [Fact]
    public void Enchantments_are_listed_by_level_lose_their_mark_when_seen_and_can_be_bought()
    {
        Wearer.level = 8;
        DefManager.GetAbilityDef(Slash)!.enchantments = [new() { id = 2 }, new() { id = 0 }, new() { id = -1 }, new() { id = 1 }];
        var slash = Learn(Slash);
        PlayerManager.ModifyGold(AI_DefManager.abilityEnchantmentData.GetDefOfId(1)!.GetUpgradeCost(1), false);
        OpenFromHeroTab("Ability1Button");
        Assert.NotNull(Shown("EnchantNotif"));
        Press("EnchantButton");
        Assert.Equal((null, false), (Shown("EnchantNotif"), slash.HasNewUnlockedEnchantments()));
        var cards = View.cmpEnchantments;
        Assert.Equal([1, 2], cards.Select(card => card.def.id));

        game.Tap(cards[0].gameObject.Find("BuyButton")!);
        Assert.Equal(
            (1, 0, UILabelColorType.Red),
            (
                slash.GetEnchantmentInst(1)?.level,
                PlayerManager.Gold,
                View.cmpEnchantments[0].gameObject.Find("UpgradeButton/UpgradeLabel")!.Get<OrvLabel>()!.newStyle.color
            )
        );
    }
}
