/*
 * Builds and drives a figure of the hero from body, armour, helmet and weapon layers. OnCreate
 * binds the components, and Init must follow before anything is shown, as it loads the clips, the
 * gear and the highlights. SetDisplayData then dresses the figure and starts an animation, while
 * SetDisplayDataAndSetFrame holds one frame. Tick applies the highlights, and UseInBattle switches
 * between the menu look and the battle look.
 */
namespace Emberway;

/// <summary>The figure of the hero in menus, cut scenes and leaderboards. It wears the given gear and never fights.</summary>
public sealed class DisplayPlayer : Component, IHeroFigure
{
    /// <summary>The layer that only the menus' cameras show.</summary>
    public const int LAYER = 10;

    public GearArmor Armor_GearArmor = null!;
    public GearHelmet Helmet_GearHelmet = null!;
    public GearWeapon Weapon_GearWeapon = null!;
    public PaletteRenderer Body_PaletteRenderer = null!;
    public PaletteRenderer Armor_PaletteRenderer = null!;
    public PaletteRenderer Helmet_PaletteRenderer = null!;
    public PaletteRenderer Weapon_PaletteRenderer = null!;
    public SpriteRenderer Body_SpriteRenderer = null!;
    public SpriteRenderer Shadow_SpriteRenderer = null!;
    public SpriteRenderer Armor_SpriteRenderer = null!;
    public SpriteRenderer Helmet_SpriteRenderer = null!;
    public SpriteRenderer Weapon_SpriteRenderer = null!;
    public OrvAnimator Body_OrvAnimator = null!;
    public OrvAnimator Armor_OrvAnimator = null!;
    public OrvAnimator Helmet_OrvAnimator = null!;
    public OrvAnimator Weapon_OrvAnimator = null!;

    /// <summary>
    /// In the order body, armour, helmet, weapon, as Init binds them; FlashChanged relies on these
    /// positions.
    /// </summary>
    readonly OrvSprite[] highlights = [new(), new(), new(), new()];
    /// <summary>
    /// Empty until Init, so before that animations and colour offsets reach no gear.
    /// </summary>
    Gear[] _allGear = [];

    PaletteRenderer[] IHeroFigure.ArmorGroup => [Body_PaletteRenderer, Armor_PaletteRenderer, Helmet_PaletteRenderer];

    PaletteRenderer IHeroFigure.WeaponLayer => Weapon_PaletteRenderer;

    /// <summary>
    /// The component fields start as null and are assigned nowhere else in this class, so Init
    /// depends on this binding.
    /// </summary>
    protected override void OnCreate() => InstaFinderUtils.BindAll(this, Object);

    /// <summary>Called once by the creator.</summary>
    public void Init()
    {
        Body_PaletteRenderer.paletteSprite = Game.Def.paletteRefs.GetPlayerPalette();
        Body_PaletteRenderer.Init();
        Body_OrvAnimator.ClearClips();
        OrvAnimator.AppendPlayerAnimations(Body_OrvAnimator, Player.Clips);
        Body_OrvAnimator.spriteSheet = SpriteSheetCache.GetCharacterSpriteSheet();
        // The weapon isn't synced with the body here; it gets its animation through _allGear.
        Body_OrvAnimator.AddAnimatorsToSyncWith([Armor_OrvAnimator, Helmet_OrvAnimator]);
        _allGear = [Armor_GearArmor, Helmet_GearHelmet, Weapon_GearWeapon];
        // Gear.Init finds each layer's own components, so it must come before any gear is put on.
        foreach (var gear in _allGear)
            gear.Init();
        Weapon_GearWeapon.ignoreCallbacks = true;
        highlights[0].Init(Body_SpriteRenderer);
        highlights[1].Init(Armor_SpriteRenderer);
        highlights[2].Init(Helmet_SpriteRenderer);
        highlights[3].Init(Weapon_SpriteRenderer);
        // The figure starts in the menu look, with its weapon transparent.
        UseInBattle(false);
    }

    public void SetDisplayData(
        PlayerDisplayData displayData,
        string animationName,
        float speedMultiplier = 1,
        bool ignoreAlt = true,
        bool stopPaletteAnim = true
    )
    {
        // Removes a tint left by an earlier flash. A FlashPlayer routine that still runs will set
        // its own colour again on its next frame.
        ApplyColorOffset(Vector4.Zero);
        if (stopPaletteAnim)
            this.StopPaletteAnim();
        // Gear comes before the animation, since a new gear definition clears and reloads its
        // layer's clips, and a clip started earlier would be lost.
        ApplyAppearance(displayData);
        PlayAnimation(animationName, speedMultiplier, ignoreAlt);
    }

    /// <summary>Shows a single frame.</summary>
    public void SetDisplayDataAndSetFrame(PlayerDisplayData displayData, string animationName, int frameIndex)
    {
        // Unlike SetDisplayData, this leaves the colour offset and a running palette animation as
        // they are.
        ApplyAppearance(displayData);
        Player.SetAnimationFrame(_allGear, Body_OrvAnimator, animationName, frameIndex, true, 1);
    }

    void ApplyAppearance(PlayerDisplayData displayData)
    {
        Body_PaletteRenderer.variation = displayData.skinColorId;
        // Setting the variation field isn't enough; this call brings it to the renderer.
        Body_PaletteRenderer.ApplyVariation();
        Player.UpdateEquipment(displayData, Armor_GearArmor, Helmet_GearHelmet, Weapon_GearWeapon);
    }

    public void PlayAnimation(string animationName, float speedMultiplier = 1, bool ignoreAlt = true) =>
        Player.PlayAnimation(_allGear, Body_OrvAnimator, animationName, true, speedMultiplier, ignoreAlt);

    public void ApplyColorOffset(Vector4 offset)
    {
        Body_PaletteRenderer.ApplyColorOffset(offset);
        foreach (var gear in _allGear)
        {
            // Empty slots are skipped, as they have no palette to tint.
            if (!gear.IsEmpty())
                gear.paletteRenderer.ApplyColorOffset(offset);
        }
    }

    /// <summary>Changes the colour of the whole figure from the first to the second.</summary>
    public Routine FlashPlayer(Vector4 from, Vector4 to, float time, Curve? curve = null) => Routines.Start(FlashPlayerCR(from, to, time, curve), Object);

    IEnumerator FlashPlayerCR(Vector4 from, Vector4 to, float time, Curve? curve)
    {
        for (var elapsed = 0f; elapsed < time; )
        {
            // Time is added before the colour is set, so the last pass has the full time behind
            // it. With a time of 0.2 and frames of 0.1, the passes are at 0.1 and 0.2. A time of 0
            // sets no colour at all.
            elapsed += Game.dt;
            ApplyColorOffset(from + (to - from) * Utils.TweenRoutines.Progress(elapsed, time, curve));
            yield return null;
        }
    }

    public void PlayHighlight(OrvSprite.HighlightArgs args)
    {
        foreach (var layer in highlights)
            layer.Highlight(args);
    }

    /// <summary>
    /// Nothing else in this class applies the highlights, so the owner has to call this each frame.
    /// </summary>
    public void Tick()
    {
        foreach (var layer in highlights)
            layer.Apply();
    }

    /// <summary>In menus the figure has no weapon.</summary>
    public void UseInBattle(bool on)
    {
        var layer = on ? Layer.Default : LAYER;
        Object.Layer = layer;
        // Each renderer's object has a layer of its own, so changing only the figure's object
        // would leave the parts on the old one.
        foreach (
            var renderer in (ReadOnlySpan<SpriteRenderer>)
                [Body_SpriteRenderer, Shadow_SpriteRenderer, Armor_SpriteRenderer, Helmet_SpriteRenderer, Weapon_SpriteRenderer]
        )
            renderer.Object.Layer = layer;
        // The weapon is hidden by its alpha alone, so its gear and animation carry on underneath.
        Weapon_SpriteRenderer.Color = Color.White.WithAlpha(on ? 1 : 0);
    }

    /// <summary>New armour and helmets flash.</summary>
    public void FlashChanged(EquipSlotType[] pieces)
    {
        const float brightness = 0.8f,
            time = 0.35f;
        // The two tests are independent, so armour and helmet can flash together.
        if (pieces.Contains(EquipSlotType.Armor))
            highlights[1].Highlight(Color.White, brightness, time, Game.Def.curves.flashCurve);
        if (pieces.Contains(EquipSlotType.Helmet))
            highlights[2].Highlight(Color.White, brightness, time, Game.Def.curves.flashCurve);
    }

    /// <summary>Plays the cheering clip once.</summary>
    public void Cheer(PlayerDisplayData worn)
    {
        SetDisplayData(worn, "class_change");
        // Set after SetDisplayData has started the cheer. It clears itself first, so that the idle
        // clip's end doesn't call it again.
        Body_OrvAnimator.onFinished = () =>
        {
            Body_OrvAnimator.onFinished = null;
            PlayAnimation("FrontIdle");
        };
    }
}
