using Emberway.Engine;
using Emberway.Tests.Run;

namespace Emberway.Tests.Hub;

public sealed class OlderHeroPageTests : IDisposable
{
    readonly TestGame game = new();
    readonly CharacterClassInst hero;

    public OlderHeroPageTests()
    {
        hero = PlayerManager.CurrentClassInst!;
        hero.level = 20;
        hero.TryAddingNewSkills();
        hero.skillPoints = 3;
        PlayerManager.ModifyGold(100_000, allowGoldOverCap: true);
        UI.ShowSubScreen(UISubType.SubScreenPlayer);
        game.Until(() => UI.activeSubscreen is { state: UIBase.State.Active });
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void Resetting_skills_returns_their_points_and_unequips_items_without_a_slot()
    {
        foreach (var index in new[] { 0, 2 })
            hero.Equip(EquipSlotType.Item, index, index);
        game.Tap("SubScreenPlayer/SkillsTab");
        game.Seconds(1);
        // The skill may be below the visible part of the tree, so the test calls its button directly.
        TestGame.Find("SkillTree").Get<UISkillTree>()!.currentSkills.First(slot => !slot.locked && !slot.Maxed).button.RunButtonCode();
        game.Seconds(1);
        game.Tap("SkillInfo_Buy");
        Assert.Equal(("2", 2), (TestGame.Find("SkillPoints").Get<UILabel>()!.Text, hero.skillPoints));
        game.Tap("SubScreenPlayer/ResetSkillPoints");
        game.Until(() => UI.activePopup is PopupConfirm { state: UIBase.State.Active });
        game.Tap("PopupConfirm/Yes");
        game.Until(() => hero.skillPoints == 3);
        Assert.Equal([0, -1], new[] { 0, 2 }.Select(index => hero.GetInstanceIdForSlot(EquipSlotType.Item, index)));
        Assert.Null(Scene.Find("ResetSkillPoints"));
        Assert.Empty(game.Complaints);
    }

    [Fact]
    public void Each_tab_of_the_hero_page_shows_its_own_cards()
    {
        foreach (var (tab, cards) in new[] { ("ClassesTab", 4), ("AbilityTab", hero.GetAllAbilityInventoryItems().Count()) })
        {
            game.Tap("SubScreenPlayer/" + tab);
            Assert.Equal(cards, TestGame.Find("SubScreenPlayer/InventoryGrid").Get<UIGrid>()!.GetChildren().Count);
        }
        game.Tap("SubScreenPlayer/SkillsTab");
        Assert.Null(Scene.Find("InventoryGrid"));
        Assert.Empty(game.Complaints);
    }
}
