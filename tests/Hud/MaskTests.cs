using Emberway.Engine;
using static Emberway.ScreenHUD;

namespace Emberway.Tests.Hud;

/// <summary>Which groups of the HUD are visible.</summary>
public sealed class MaskTests : HudTest
{
    [Fact]
    public void HUD_changes_requested_during_a_transition_are_dropped_except_the_last_forced_one()
    {
        UntilStill();
        var place = Part<UIWidget>("HealthContainer").Transform.LocalPosition;
        Assert.NotNull(Hud.ShowElementBits(HUDElementType.None));
        game.Steps(4);
        Hud.InsistOnElementBits(HUDElementType.OutpostContainer);
        Hud.InsistOnElementBits(HUDElementType.HpContainer);
        Assert.Null(Hud.ShowElementBits(HUDElementType.MainTopElements));
        UntilStill();
        Assert.Equal(HUDElementType.HpContainer, currentMask);
        Assert.Equal((true, false, false), (IsShown("HealthContainer"), IsShown("OutpostContainer"), IsShown("DistAndLootContainer")));
        Assert.Equal(place, Part<UIWidget>("HealthContainer").Transform.LocalPosition);

        Hud.InitiateScreenTransition(HUDScreenTransitions.LevelBegin);
        UntilStill();
        Assert.True(IsShown("DistAndLootContainer"));
    }

    [Fact]
    public void The_intro_starts_without_a_HUD_and_with_footstep_sounds()
    {
        UntilStill();
        Hero.playFootStepSFX = false;
        Game.StartCR(Game.LoadIntoIntroCR(fromCreateChar: false));
        game.Steps(8);
        Assert.Equal((true, false), (Hero.playFootStepSFX, IsShown("HealthContainer")));
    }

    [Fact]
    public void A_HUD_group_reverses_its_slide_from_where_it_is()
    {
        UntilStill();
        Hud.ShowElementBits(HUDElementType.None);
        UntilStill();
        var bar = Hud.Object.GetAllInChildren<Transform>(true).First(part => part.Name == "HealthContainer");
        var away = bar.LocalPosition.Y;
        Hud.ShowElementBits(HUDElementType.HpContainer);
        game.Steps(8);
        var between = bar.LocalPosition.Y;
        Hud.InsistOnElementBits(HUDElementType.None);
        game.Steps(1);
        Assert.True(between > away);
        UntilStill();
        Assert.Equal((away, false), (bar.LocalPosition.Y, bar.Object.ActiveSelf));
    }
}
