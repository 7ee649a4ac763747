using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Run;

/// <summary>The hero's reactions to touches.</summary>
public sealed class TouchTests : RunTest
{
    static Vector2 Side(float x) => CameraController.worldBounds.Center.Vec2() + new Vector2(x, 0);

    [Theory]
    [InlineData(1.5f, false, true)]
    [InlineData(-1.5f, false, false)]
    [InlineData(1.5f, true, false)]
    [InlineData(-1.5f, true, true)]
    public void One_half_of_the_screen_swings_and_the_other_guards(float x, bool lefty, bool swings)
    {
        Game.gameSettings.leftyMode = lefty;
        var swing = Hero.weaponSwingId;
        game.PressWorld(Side(x));
        Assert.Equal((swings, !swings), (Hero.CurrentAnimation == "Attack" || Hero.weaponSwingId > swing, Hero.CurrentAnimation == "guard"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void One_finger_can_guard_while_another_charges_an_attack(bool newMovement)
    {
        ScreenDebug.useNewMovement = newMovement;
        Touch Left(TouchPhase phase) => new(1, new Vector2(0.2f * Screen.Width, 0), phase);
        Touch Right(TouchPhase phase) => new(2, new Vector2(0.8f * Screen.Width, 0), phase);
        FingerAction.ProcessTouches([Left(TouchPhase.Began), Right(TouchPhase.Began)], 0.1f);
        Assert.NotEqual("guard", Hero.CurrentAnimation);
        FingerAction.ProcessTouches([Left(TouchPhase.Stationary)], 0.1f);
        Assert.Equal(newMovement, Hero.CurrentAnimation == "guard");
        FingerAction.ProcessTouches([Left(TouchPhase.Ended)], 0.01f);
        Assert.Equal("guard", Hero.CurrentAnimation);

        for (var step = 0; step < 90; step++)
        {
            FingerAction.ProcessTouches([Right(TouchPhase.Stationary)], Clock.StepLength);
            game.Steps();
        }
        Assert.True(GameInput.IsSpecialHeld);
        FingerAction.ProcessTouches([Right(TouchPhase.Ended)], 0.01f);
        Assert.False(GameInput.IsSpecialHeld);
    }

    /// <summary>The A of a French keyboard has the place of an American Q.</summary>
    [Theory]
    [InlineData(Key.A)]
    [InlineData(Key.Q)]
    public void The_key_called_A_guards_on_American_and_French_keyboards(Key key)
    {
        game.Tap(key);
        Assert.True(Hero.isBlocking);
    }

    [Fact]
    public void A_key_can_replace_a_finger()
    {
        var touches = new List<Touch>();
        void Step(params InputKind[] happened)
        {
            foreach (var kind in happened)
                Input.Feed(new InputEvent(kind, Key: Key.Z));
            game.Steps();
            GameInput.TickKBInput(touches, Key.Z, 9, Vector2.One);
        }

        Step(InputKind.KeyPressed);
        Step();
        Step(InputKind.KeyReleased);
        Step();
        Assert.Equal([TouchPhase.Began, TouchPhase.Moved, TouchPhase.Ended], touches.Select(touch => touch.Phase));
    }

    [Fact]
    public void A_held_touch_charges_an_attack_and_releases_it()
    {
        game.PressWorld(Side(1.5f));
        game.Seconds(0.1f);
        Assert.False(Hero.specialAttack.active);
        game.Seconds(0.5f);
        Assert.True(Hero.specialAttack is { active: true, stoppedSpecial: false });
        game.Release();
        Assert.True(Hero.specialAttack.stoppedSpecial || !Hero.specialAttack.active);
    }

    [Fact]
    public void A_touch_that_ends_during_an_advert_is_released()
    {
        game.PressWorld(Side(1.5f));
        game.Seconds(0.5f);
        Assert.True(Hero.specialAttack.active);
        OrvADS.ShowInterstitialAd(OrvADS.DEFAULT_PLACEMENT);
        game.Release();
        game.Tap(Key.Escape);
        game.Steps(2);
        Assert.Equal(-1, GameInput.ActiveFingerId);
        Assert.True(Hero.specialAttack.stoppedSpecial || !Hero.specialAttack.active);
    }

    public static TheoryData<string, Action> Windows =>
        new()
        {
            { "status", () => UI.ShowPlayerStatusPopup(PlayerStatusTab.Status) },
            { "pause", () => UI.ShowSubScreen(UISubType.SubScreenOptions) },
            { "find", () => PopupNewThing.Announce(new KeyItemInst { keyItemId = 1 }, anywhere: true) },
            { "lesson", () => UI.ShowTipPopup(Game.Def.SeenFlags.ButtonTip(SeenFlag.firstPotion)) },
        };

    [Theory]
    [MemberData(nameof(Windows), DisableDiscoveryEnumeration = true)]
    public void Taps_on_the_HUD_work_as_soon_as_a_closing_window_ends_the_pause_and_never_reach_the_road_before(string name, Action open)
    {
        var (button, swing) = (TestGame.Find("ScreenHUD/Options"), Hero.weaponSwingId);
        OpenAndClose();
        var closing = 0;
        for (; Game.IsPaused(); closing++)
            game.Steps();
        Assert.Equal((name, button), (name, UIPointer.Under(button.Transform.Position)));
        for (var early = 1; early <= 4; early++)
        {
            OpenAndClose();
            game.Steps(closing - early);
            game.Press("ScreenHUD/Options");
            game.Steps(5);
            game.Release();
            Assert.Equal((name, early, swing, false), (name, early, Hero.weaponSwingId, Hero.CurrentAnimation == "Attack"));
        }

        void OpenAndClose()
        {
            open();
            game.Until(() => Game.IsPaused() && !UI.TransitionInProgress());
            UI.CloseActiveSubscreenOrPopup();
        }
    }

    [Fact]
    public void A_touch_on_a_button_does_not_swing_and_a_drag_does_not_change_the_lane()
    {
        var swing = Hero.weaponSwingId;
        game.Press("ScreenHUD/Options");
        game.Seconds(0.5f);
        Assert.Equal((swing, false), (Hero.weaponSwingId, Hero.specialAttack.active));
        game.Move(new Vector2(-40, -60));
        game.Release();

        var swaps = 0;
        GameInput.onLaneSwap += _ => swaps++;
        game.PressWorld(Side(-1.5f));
        game.Steps(4);
        game.Move(new Vector2(60, 0));
        Assert.True(GameInput.TotalDelta.X > 0);
        game.Release();
        Assert.Equal((0, LanePosition.CenterLane), (swaps, Hero.currentLane));
    }
}
