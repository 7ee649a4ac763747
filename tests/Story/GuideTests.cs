using System.Numerics;
using Emberway.Engine;
using Emberway.Tests.Run;
using Emberway.Tests.Views;

namespace Emberway.Tests.Story;

/// <summary>Help for things that a player meets for the first time: a character explains, and a hand points.</summary>
public sealed class GuideTests : PopupTest
{
    public GuideTests() => TipManager.Reset();

    /// <summary>Reads dialogues and taps where the hand points until the tip is over. Returns how often the hand has pointed.</summary>
    int Follow()
    {
        var touched = 0;
        for (var left = 40; TipManager.IsTipActive(); left--)
        {
            Assert.True(left > 0, $"{UI.activeSubscreen?.Name} {UI.activePopup?.Name}");
            if (UI.guideHand!.IsActive)
            {
                game.Seconds(0.4f);
                game.Tap("GuideHand/Background/ClickArea");
                touched++;
            }
            else if (UI.activePopup is PopupDialog or PopupGearDetails && !UI.TransitionInProgress())
            {
                game.Tap(Key.Escape);
            }
            game.Seconds(0.5f);
        }
        return touched;
    }

    static object? About(TipType tip) =>
        tip switch
        {
            TipType.ClassesInfo => Wearer,
            TipType.GearDetails or TipType.GearUpgrading or TipType.GearUpgradingLight => Wearer.GetWeapon(),
            TipType.ToolUpgrading => PlayerManager.GetAllTools()[0],
            TipType.AbilityUpgrading => new AbilityInst(),
            TipType.AchievementReady => new PlayerAchievementInst(),
            _ => null,
        };

    [Theory]
    [InlineData(TipType.SkillPointsInfo, 1)]
    [InlineData(TipType.AttributesInfo, 2)]
    [InlineData(TipType.ClassesInfo, 3)]
    [InlineData(TipType.GearDetails, 2)]
    [InlineData(TipType.FreeChestReady, 2)]
    [InlineData(TipType.AchievementReady, 1)]
    [InlineData(TipType.GearUpgrading, 2)]
    [InlineData(TipType.ToolUpgrading, 3)]
    [InlineData(TipType.AbilityUpgrading, 2)]
    public void The_guide_hand_leads_to_the_subject_of_each_tip(TipType tip, int steps)
    {
        if (PlayerManager.GetAllTools().Count == 0)
            PlayerManager.AddToolInstance(DefManager.GetToolDef(0)!.MakeNew(), true);
        PlayerManager.ModifyGold(5000, false);
        Wearer.level = 10;
        TipManager.Check(tip, false, About(tip));
        Assert.Equal(steps, Follow());
        Assert.True(TipManager.HasSeenTip(tip));
        Assert.Empty(game.Complaints);
    }

    [Fact]
    public void A_tap_anywhere_on_the_guided_button_works_and_a_tap_elsewhere_ends_the_tip()
    {
        var weapon = Wearer.GetWeapon()!;
        foreach (var (corner, raised) in new[] { (new Vector2(0.45f, -0.4f), 1), (new Vector2(0, -3), 0) })
        {
            PlayerManager.ModifyGold(5000, false);
            var (gold, level) = (PlayerManager.Gold, weapon.upgradeLevel);
            TipManager.Check(TipType.GearUpgradingLight, true, weapon);
            game.Until(() => UI.guideHand!.IsActive);
            game.Seconds(0.4f);
            if (!UI.IsShowingSubscreen())
                game.Tap("GuideHand/Background/ClickArea");
            game.Until(() => UI.guideHand!.IsActive && UI.IsShowingSubscreen() && !UI.TransitionInProgress());
            game.Seconds(1.5f);
            var button = TestGame.Find("UpgradeButton").Get<UIWidget>()!;
            game.TapInterface(UI.Main_T.InverseTransformPoint(button.Corners.Center).Vec2() + corner * button.Size);
            game.Until(() => !UI.guideHand!.IsActive);
            Assert.Equal((raised, raised > 0), (weapon.upgradeLevel - level, PlayerManager.Gold < gold));
            Follow();
            game.Tap(Key.Escape);
            game.Until(() => !UI.IsShowingSubscreen());
        }
    }

    [Fact]
    public void A_tip_can_be_skipped_while_the_hand_points()
    {
        TipManager.Check(TipType.FreeChestReady);
        game.Until(() => PopupDialog.showingDialogEnd);
        game.Tap(Key.Escape);
        game.Until(() => UI.guideHand!.IsActive);
        game.Seconds(3.2f);
        game.Tap("GuideHand/SkipButton");
        game.Steps(2);
        Assert.Equal((false, false, true), (UI.guideHand!.IsActive, TipManager.IsTipActive(), TipManager.HasSeenTip(TipType.FreeChestReady)));
        Assert.NotSame(InnerScreenShop.instance, ScreenGame.selectedInnerScreen);
    }

    [Fact]
    public void A_tip_is_shown_once_and_never_together_with_another()
    {
        TipManager.Check(TipType.ItemShopIntro);
        TipManager.Check(TipType.GearShopIntro);
        Opened(UISubType.PopupDialog);
        Assert.Equal(0, Follow());
        Assert.Equal((true, false), (TipManager.HasSeenTip(TipType.ItemShopIntro), TipManager.HasSeenTip(TipType.GearShopIntro)));
        TipManager.Check(TipType.ItemShopIntro);
        Assert.False(TipManager.IsTipActive());
        TipManager.Check(TipType.GearDetails);
        game.Steps(2);
        Assert.True(TipManager.HasSeenTip(TipType.GearDetails));
        TipManager.Check((TipType)99);
        TipManager.Reset();
        TipManager.Check(TipType.ItemShopIntro);
        Assert.True(TipManager.IsTipActive());
    }

    [Fact]
    public void A_bright_frame_surrounds_the_element_at_which_the_guide_hand_points()
    {
        var tab = TestGame.Find("ShopTab").Get<UIWidget>()!;
        Game.StartCR(UI.guideHand!.PointAt(tab, GuideHandFlags.FromCenter));
        game.Seconds(0.5f);
        var frame = TestGame.Find("GuideHand/Frame").Get<UISprite>()!;
        Assert.Equal(1, frame.FinalAlpha);
        Assert.True(frame.Corners.Bounds.Contains(tab.Corners.Bounds.Min) && frame.Corners.Bounds.Contains(tab.Corners.Bounds.Max));
    }

    [Fact]
    public void The_guide_hand_blocks_other_buttons_until_it_is_followed_or_cancelled()
    {
        var shop = TestGame.Find("ShopTab");
        Game.StartCR(UI.guideHand!.PointAt(TestGame.Find("CharTab").Get<OrvButton>(), GuideHandFlags.FromCenter));
        game.Seconds(0.5f);
        Assert.Null(UIPointer.Under(shop.Transform.Position)?.Get<OrvButton>());
        TestGame.Find("CharTab").SetActive(false);
        game.Steps(2);
        Assert.False(UI.guideHand.IsActive);
        Assert.NotNull(UIPointer.Under(shop.Transform.Position)?.Get<OrvButton>());

        foreach (var wait in (float[])[0.5f, 0.05f])
        {
            Game.StartCR(UI.guideHand.PointAt(shop.Get<OrvButton>(), GuideHandFlags.HideShield));
            game.Seconds(wait);
            game.Tap(Key.Escape);
            game.Seconds(1);
            Assert.False(UI.guideHand.IsActive || UI.guideHand.WasFollowed);
        }
    }
}
