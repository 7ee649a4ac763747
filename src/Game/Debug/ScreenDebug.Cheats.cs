/*
 * Holds the static switches of the developer's screen and the actions on the running game.
 * SetUpCheats gives most buttons a caption function and an action, so that the text can be worked
 * out again from the current state. The switches live in static fields and thus outlast the
 * screen, while invincibility and damage are flags on the hero. ReadSliders copies the slider
 * positions into shared values, and ClickRoad applies the click switches to a place on the road.
 */
namespace Emberway;

/// <summary>Switches that stay on until the game ends, and actions on the hero.</summary>
public sealed partial class ScreenDebug
{
    const float Plenty = 50000;
    const int HighestSpawnLevel = 100;

    /// <summary>The game's speed at the right end of the slider, as an addition to the normal speed.</summary>
    const float FastestTime = 10;

    /// <summary>With a lower opacity nobody would find the button again.</summary>
    const float FaintestButton = 0.01f;

    const int GoldRain = 10;
    const float GoldRainPause = 0.05f;

    /// <summary>Those that need nothing inside.</summary>
    static readonly LootItemTypes[] simpleDroplets =
    [
        LootItemTypes.smDropletHP,
        LootItemTypes.smDropletAP,
        LootItemTypes.smDropletSuper,
        LootItemTypes.smDropletEXP,
        LootItemTypes.goldDroplet,
        LootItemTypes.appleDroplet,
    ];

    public static bool cooldownsOff;
    public static bool instaMonsterKill;
    public static bool disableMonsterSpawning;
    public static bool useNewMovement;
    public static bool enableAbsoluteMovement;
    /// <summary>
    /// Wins over matrixMode in MonsterPalette when both are on.
    /// </summary>
    public static bool rainbowMode;
    public static bool matrixMode;
    public static bool randDropletOnClick;
    public static bool goldRainOnClick;
    public static bool explosionOnClick;
    /// <summary>
    /// Written by ReadSliders from the slider, and read by CmpDebugSpawnEnemy when a monster is
    /// tapped.
    /// </summary>
    public static int enemySpawnLevel = 1;
    public static float debugTimer;

    /// <summary>
    /// Covers just the static fields above. The hero's own flags, the auto mode and the clock's
    /// speed are kept elsewhere and aren't touched here.
    /// </summary>
    static void ResetCheats()
    {
        cooldownsOff = instaMonsterKill = disableMonsterSpawning = useNewMovement = enableAbsoluteMovement = rainbowMode = matrixMode = false;
        randDropletOnClick = goldRainOnClick = explosionOnClick = false;
        (enemySpawnLevel, debugTimer) = (1, 0);
    }

    /// <summary>
    /// Null when there is no hero, so users of it test for that or fall back to a default.
    /// </summary>
    static Player? Hero => Game.player.OrNone();

    static ScreenHUD? Hud => ScreenHUD.instance.OrNone();

    /// <summary>
    /// A paused run counts as well, so the actions here also work while the game stands still.
    /// </summary>
    static bool InRun => Game.state is GameState.Playing or GameState.Paused;

    /// <summary>The palette animation for new monsters.</summary>
    public static AnimPaletteData? MonsterPalette =>
        rainbowMode ? Game.Def.animPaletteDefs.rainbowAnim
        : matrixMode ? Game.Def.animPaletteDefs.matrixAnim
        : null;

    void SetUpCheats()
    {
        OnClick("Invincible", () => "Invincible " + OnOff(Hero?.Invincible == true), ToggleInvincible);
        OnClick("NoDamage", () => "No Damage " + OnOff(Hero?.DebugNoDamage == true), ToggleDamage);
        // The caption tells whether cooldowns apply, so it is the reverse of the field:
        // cooldownsOff false reads as on.
        OnClick("Cooldowns", () => "Cooldowns " + OnOff(!cooldownsOff), ToggleCooldowns);
        OnClick("MonsterInstaKill", () => "Insta Kill" + OnOff(instaMonsterKill), ToggleInstaKill);
        OnClick("MonsterSpawningBtn", () => "Monster Spawning" + OnOff(!disableMonsterSpawning), () => disableMonsterSpawning = !disableMonsterSpawning);
        // Each of the three is flipped by itself, not set to a common state. If only No Damage was
        // on, this turns it off and the other two on.
        OnClick("GiverMode", () =>
        {
            ToggleDamage();
            ToggleInstaKill();
            ToggleCooldowns();
        });
        OnClick("AutoMode", () => "Auto Mode" + OnOff(Game.autoModeEnabled), () => Game.autoModeEnabled = !Game.autoModeEnabled);
        // The assignment flips the switch first and hands its new value to Dip, so the field
        // already holds the new state when the figures are tinted. The matrix button works the
        // same way.
        OnClick("RainbowMode", () => "Rainbow Mode" + OnOff(rainbowMode), () => Dip(rainbowMode = !rainbowMode, Game.Def.animPaletteDefs.rainbowAnim));
        OnClick("MatrixMode", () => "Matrix Mode" + OnOff(matrixMode), () => Dip(matrixMode = !matrixMode, Game.Def.animPaletteDefs.matrixAnim));
        OnClick("DropletOnClick", () => "RandDroplet onClick" + OnOff(randDropletOnClick), () => randDropletOnClick = !randDropletOnClick);
        OnClick("GoldRainMode", () => "Golden Shower " + OnOff(goldRainOnClick), () => goldRainOnClick = !goldRainOnClick);
        OnClick("ExplosionClick", () => "Explosion onClick " + OnOff(explosionOnClick), () => explosionOnClick = !explosionOnClick);
        // Without a hero the comparison with null gives false, so the caption reads as off.
        OnClick("TogglePlayerSpeed", () => "Toggle Player Speed " + OnOff(Hero?.currentAcceleration > 0), ToggleSpeed);
        OnClick("KillPlayer", KillHero);
        OnClick("FillAp", FillPoints);
        OnClick("ToggleBattleDebugLog", () => "Battle Log" + OnOff(Hud?.ShowsDebugLog == true), () => Hud?.ToggleDebugLog());
        OnClick("ExitOnClick", EndRun);
        OnClick("SpinWheel", () => Game.StartCR(OpenPopupCR(UISubType.PopupWheel_V3, () => UI.ShowWheelRewardsPopup(false))));
        OnClick("Slots", () => Game.StartCR(OpenPopupCR(UISubType.PopupPopupSlots_V3, () => UI.ShowSlotRewardsPopup(null))));
        Part<UISlider>("TimeSlider").Changed += SetTime;
        // Begins at normal speed and fills the label, which otherwise would change only when the
        // slider moves.
        SetTime(0);
    }

    static void ToggleInvincible()
    {
        if (Hero is { } hero)
            hero.Invincible = !hero.Invincible;
    }

    static void ToggleDamage()
    {
        if (Hero is { } hero)
            hero.DebugNoDamage = !hero.DebugNoDamage;
    }

    static void ToggleCooldowns() => cooldownsOff = !cooldownsOff;

    static void ToggleInstaKill() => instaMonsterKill = !instaMonsterKill;

    /// <summary>Monsters that are already tinted keep the animation until it ends.</summary>
    static void Dip(bool on, AnimPaletteData palette)
    {
        if (Hero is IHeroFigure hero)
        {
            // Armor layers and the weapon layer are joined into one array, so the whole figure
            // starts or stops together.
            foreach (var layer in (PaletteRenderer[])[.. hero.ArmorGroup, hero.WeaponLayer])
            {
                if (on)
                    layer.PlayPaletteAnim(palette);
                else
                    layer.StopPaletteAnim();
            }
        }
        foreach (var monster in on ? ActorFactory.activeMonsterList : [])
            monster.PlayPaletteAnim(palette);
    }

    /// <summary>What a click on the road does beside its usual work.</summary>
    public static void ClickRoad(Vector3 place)
    {
        // The droplets are created with the current area's id, or -1 when there is none. The three
        // switches below are independent, so one click can do all of them.
        var area = Map.currentArea?.id ?? -1;
        if (randDropletOnClick)
            Game.CreateDroplet(place, simpleDroplets.RandElement(), area);
        if (goldRainOnClick)
            Game.CreateDropletBurst(place, GoldRain, LootItemTypes.goldDroplet, area, maxDelay: GoldRainPause);
        if (explosionOnClick)
            EffectManager.PlayFgEffect(EffectType.BombExplosion, place, null, setWorldPosition: true);
    }

    /// <summary>
    /// Stopping clears the walking velocity along with the acceleration, so no speed is left over
    /// to carry the hero on. Starting again takes the acceleration from GetAcceleration, so the old
    /// value needn't be remembered.
    /// </summary>
    static void ToggleSpeed()
    {
        if (!InRun || Hero is not { } hero)
            return;
        if (hero.currentAcceleration <= 0)
            hero.currentAcceleration = hero.GetAcceleration();
        else
            hero.currentAcceleration = hero.walkVelocity = 0;
    }

    static void KillHero()
    {
        if (InRun)
            Hero?.SetCurrentHP(0);
    }

    /// <summary>
    /// Sets the base attribute and then the current points to the same amount, so that the pool is
    /// as large as what is put into it.
    /// </summary>
    static void FillPoints()
    {
        if (!InRun || Hero is not { } hero)
            return;
        hero.attributes.SetBaseValue(Attrib.AbilityPoints, Plenty);
        hero.SetCurrentAP(Plenty);
    }

    /// <summary>
    /// The screen is hidden even when there is no run to end.
    /// </summary>
    static void EndRun()
    {
        if (InRun)
            Game.EndGame(BattleSessionEndType.Unknown, forced: false, UISubType.None, instant: true);
        Hide();
    }

    /// <summary>Replaces this screen by a popup; the run continues when the popup has closed.</summary>
    static IEnumerator OpenPopupCR(UISubType popup, Action open)
    {
        // The pause belongs to the coroutine: it is taken before this screen hides and released
        // when the method ends, after the second wait. Waiting first for the popup to be active
        // matters, since a popup that hasn't opened yet could pass for a closed one.
        using var pause = Game.Pause(popup.ToString());
        Hide();
        open();
        yield return UI.WaitUntilPopupIsActive(popup);
        yield return UI.WaitUntilPopupIsClosed(popup);
    }

    void SetTime(float value)
    {
        // The slider adds to a base of 1, so the game can't be stopped here: 0 gives 1, 0.5 gives
        // 6 and 1 gives 11.
        Clock.Scale = value * FastestTime + 1;
        Part<UILabel>("TimeLabel").Text = FormattableString.Invariant($"Speed {Clock.Scale:0.0}");
    }

    void ReadSliders()
    {
        var opacity = Part<UISlider>("cmpSliderBar");
        // The slider itself is moved, so the handle and the opacity read below agree.
        if (opacity.Value == 0)
            opacity.Value = FaintestButton;
        ButtonDebug.alpha = opacity.Value;
        // The slider's 0 to 1 is spread over levels 1 to 100 and the fraction is cut off: 0 gives
        // 1, 0.5 gives 50 (from 50.5), and only the very end gives 100.
        enemySpawnLevel = (int)(1 + (HighestSpawnLevel - 1) * Part<UISlider>("EnemyLevelSlider").Value);
        Part<UILabel>("EnemyLevelSlider_Label").Text = $"Level {enemySpawnLevel}";
    }
}
