/*
 * Dresses one layer of the hero with a gear definition: its palette, clips and sprite sheet. Init
 * must run first, as it finds the three components and hooks up the frame events. SetGearDef then
 * fills the layer, or empties it through Clear when given null.
 */
namespace Emberway;

/// <summary>One layer of the hero's gear, which moves together with the hero.</summary>
public class Gear : Component
{
    public OrvAnimator orvAnimator = null!;
    public SpriteRenderer spriteRenderer = null!;
    public PaletteRenderer paletteRenderer = null!;
    GearDef? gearDef;

    /// <summary>The hero whose weapon hits; also set for the menus' figures.</summary>
    public Player? Player { get; set; }

    public GearDef? GearDef => gearDef;

    public void Init()
    {
        orvAnimator = Object.Get<OrvAnimator>()!;
        spriteRenderer = Object.Get<SpriteRenderer>()!;
        paletteRenderer = Object.Get<PaletteRenderer>()!;
        paletteRenderer.Init();
        // Adds handlers each time, so a second Init would send each message twice.
        orvAnimator.onEnterFrame += (_, frame, _) => Say(frame.enterData);
        orvAnimator.onExitFrame += (_, frame, _) => Say(frame.exitData);
    }

    void Say(OrvAnimationFrameData data)
    {
        // The frame's text is the name of the message sent to this object; frames without text
        // send nothing.
        if (!string.IsNullOrEmpty(data.stringValue))
            Object.SendMessage(data.stringValue);
    }

    public bool IsEmpty() => gearDef is null;

    public void SetGearDef(GearDef? def)
    {
        // Putting on the same gear again changes nothing, so its animation runs on and a variation
        // from SetVariation stays.
        if (def == gearDef)
            return;
        gearDef = def;
        if (def is null)
        {
            orvAnimator.Stop();
            Clear();
            return;
        }
        // Takes away the old gear's picture, so it isn't drawn with the new palette.
        spriteRenderer.Sprite = null;
        paletteRenderer.paletteSprite = Game.Def.paletteRefs.GetPaletteForGearDefId(def.id);
        paletteRenderer.variation = def.paletteVariation;
        paletteRenderer.ApplyAllMaterialProperties();
        CreateAnimations();
        orvAnimator.spriteSheet = SpriteSheetCache.GetSpriteSheetForGearDef(def);
    }

    /// <summary>
    /// Lasts until another definition is put on, which brings its own variation.
    /// </summary>
    public void SetVariation(int variation)
    {
        paletteRenderer.variation = variation;
        paletteRenderer.ApplyVariation();
    }

    public void Clear()
    {
        gearDef = null;
        spriteRenderer.Sprite = null;
        orvAnimator.spriteSheet = null;
        paletteRenderer.SetPalette(null, 0);
        orvAnimator.ClearClips();
    }

    /// <summary>
    /// A subclass can override this to load its clips from another folder.
    /// </summary>
    protected virtual string ClipFolder => Player.Clips;

    void CreateAnimations()
    {
        // Clips of the previous gear must go first, because the next call only appends.
        orvAnimator.ClearClips();
        OrvAnimator.AppendPlayerAnimations(orvAnimator, ClipFolder);
    }
}
