using Emberway.Utils;
using Math = System.Math;

namespace Emberway;

/// <summary>A class on a stage: the hero in full gear between two fires, with the class's progress if wanted.</summary>
public sealed class CmpHeroPodium : OrvCmp
{
    public const string CMP_NAME = "CmpHeroPodium";

    UITexture HeroIcon_UITexture = null!;
    UIOrvAnimator AnimatedSwitchEffect_UIOrvAnimator = null!;
    UISprite AnimatedCharFrame_UISprite = null!;
    UIOrvAnimator AnimatedCharFrame_UIOrvAnimator = null!;
    UISprite AnimatedCharFrameFlash_UISprite = null!;
    UIOrvAnimator AnimatedCharFrameFlash_UIOrvAnimator = null!;

    /// <summary>The gear of the figure on the stage; the profile's gear isn't changed.</summary>
    PlayerDisplayData worn = new();

    public DisplayPlayer? curDisplayPlayer;

    /// <summary>The hero's touch area, in the interface's world.</summary>
    public Bounds heroBounds;

    public static CmpHeroPodium Spawn(Transform parent)
    {
        var podium = UIComponents.ObjFromTemplate<CmpHeroPodium>(CMP_NAME, parent)!;
        // The flash is a white copy of the stage's sprite.
        (podium.AnimatedCharFrameFlash_UISprite.Look.Target, podium.AnimatedCharFrameFlash_UISprite.Look.TargetAmount) = (Color.White, 1);
        return podium;
    }

    /// <param name="index">The number of the menu figure; each view uses a different one.</param>
    public void Init(CharacterClass characterClass, bool showLevelStats, int index)
    {
        AnimatedSwitchEffect_UIOrvAnimator.Disable();
        AnimatedCharFrameFlash_UISprite.Alpha = 0;
        LoopStage(characterClass);
        HeroIcon_UITexture.Color = AnimatedCharFrame_UISprite.Color = PlayerManager.GetClassInstance(characterClass) is null
            ? Colors.DARK_DISABLED_COLOR
            : Color.White;
        worn = PlayerManager.GetDisplayDataFromClass(characterClass);
        curDisplayPlayer = Game.displayPlayers[index];
        HeroIcon_UITexture.Source = Game.Def.displayTextures[index];
        curDisplayPlayer.SetDisplayData(worn, "FrontIdle", 1, false);
        ShowLevelStats(showLevelStats, null);
    }

    void LoopStage(CharacterClass characterClass)
    {
        var clip = ClipOf(Game.Def.heroPodiumData.podiumAnimations, characterClass);
        AnimatedCharFrame_UIOrvAnimator.PlayLoopAnim(clip);
        AnimatedCharFrameFlash_UIOrvAnimator.PlayLoopAnim(clip);
    }

    static UIOrvAnimClip? ClipOf(UIOrvAnimClip[] clips, CharacterClass characterClass) =>
        clips.Length == 0 ? null : clips[Math.Clamp((int)characterClass, 0, clips.Length - 1)];

    public void Tick(float dt)
    {
        var bounds = HeroIcon_UITexture.GetWorldBounds();
        heroBounds = new Bounds(bounds.Center - new Vector3(0, bounds.Extents.Y / 2, 0), bounds.Extents with { Y = bounds.Extents.Y / 2 });
        // The game ticks the hub's own figure.
        if (curDisplayPlayer.OrNone() is { } figure && figure != Game.displayPlayer)
            figure.Tick();
    }

    public void PlayClassSwitchEffect(CharacterClass characterClass)
    {
        AnimatedSwitchEffect_UIOrvAnimator.PlayOneShotAnim(ClipOf(Game.Def.heroPodiumData.classChangeAnimations, characterClass));
        LoopStage(characterClass);
        worn = PlayerManager.GetDisplayDataFromClass(characterClass);
        PlayPodiumCheerAnim();
        FlashPlayerAndPodium();
        var palettes = Game.Def.animPaletteDefs;
        var colors = characterClass switch
        {
            CharacterClass.Adventurer => palettes.yellowAnim,
            CharacterClass.Warrior => palettes.redYellowAnim,
            CharacterClass.Mage => palettes.lightPurpleAnim,
            CharacterClass.Rogue => palettes.purpleAnim,
            _ => null,
        };
        if (colors is not null)
            PlayPaletteAnim(colors, 1);
    }

    public void PlayPodiumCheerAnim() => curDisplayPlayer.OrNone()?.Cheer(worn);

    public void FlashPlayerAndPodium()
    {
        var flash = Game.Def.heroPodiumData.onSelectHighlight;
        curDisplayPlayer.OrNone()?.PlayHighlight(flash);
        if (gameObject.ActiveInTree)
            Game.StartCR(TweenRoutines.Fade(AnimatedCharFrameFlash_UISprite, 0, 1, flash.time, flash.curve ?? UI.curves.flashCurve));
    }

    public void PlayPaletteAnim(AnimPaletteData colors, float time) => curDisplayPlayer.OrNone()?.PlayFullPaletteAnim(colors, time);

    public override void Destroy()
    {
        base.Destroy();
        if (curDisplayPlayer.OrNone() is { } figure)
            figure.Body_OrvAnimator.onFinished = null;
        curDisplayPlayer = null;
        ObjectPooling.Despawn(this, CMP_NAME);
    }

    Transform ClassLevelBar_T = null!;
    UISprite ClassLevelBarFill_UISprite = null!;
    OrvLabel ClassLevelBar_LBL_OrvLabel = null!;
    Transform ClassLevelNext_T = null!;
    Transform ClassCurLevelBG_T = null!;
    OrvLabel ClassCurLevel_LBL_OrvLabel = null!;

    /// <summary>Level and experience of an owned class; hidden for all others.</summary>
    public void ShowLevelStats(bool show, CharacterClassInst? inst)
    {
        ClassLevelBar_T.SetActive(inst is not null);
        ClassCurLevelBG_T.SetActive(inst is not null);
        if (inst is null)
            return;
        var maxed = inst.level == DefManager.MaxLevel;
        ClassCurLevel_LBL_OrvLabel.label.Text = $"{inst.level}";
        ClassLevelBarFill_UISprite.FillAmount = maxed ? 1 : inst.XpProgress;
        ClassLevelBarFill_UISprite.Sprite = maxed ? "exp_bar" : "exp_bar_fill_class";
        ClassLevelBar_LBL_OrvLabel.label.Text = maxed ? "" : inst.XpToNextLevelString;
        ClassLevelNext_T.SetActive(!maxed);
    }
}
