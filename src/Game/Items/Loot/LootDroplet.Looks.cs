/*
 * Dresses the icon of a droplet. Init calls ApplyAppearance for the look from the definition, and
 * the methods for gear, chests and item icons can then store the content and replace that look.
 * They have to run after Init, which sets currentDropletDef and clears lootDrop. Wear strips the
 * animator and adds the new clips but plays none, so each caller starts its clip itself.
 */
namespace Emberway;

public sealed partial class LootDroplet
{
    void ApplyAppearance(DropletDef def)
    {
        Icon_SpriteRenderer.Color = Color.White;
        Icon_SpriteRenderer.SortingLayer = def.sortingLayer.ToSortingLayer();
        Wear(def.palleteSprite, def.palleteVariation, (Idle, def.idleClip), (Death, def.deathClip));
        Icon_OrvAnimator.PlayAnimationName(Idle, true);
    }

    void Wear(Palette? palette, int variation, params ReadOnlySpan<(string Key, OrvAnimationClip? Clip)> clips)
    {
        Icon_SpriteRenderer.Sprite = null;
        // May still hold BeDead from an earlier death, which could mark a reused droplet as Dead
        // when one of its new clips ends.
        Icon_OrvAnimator.onFinished = null;
        Icon_OrvAnimator.Stop();
        Icon_OrvAnimator.ClearClips();
        foreach (var (key, clip) in clips)
        {
            // A null clip is left out, so its key stays unregistered.
            if (clip is not null)
                Icon_OrvAnimator.AddClip(key, clip);
        }
        Icon_PaletteRenderer.SetPalette(palette, variation);
    }

    /// <summary>Uses the sprite for the type of gear, in the colours of its rarity.</summary>
    public void InitGearDroplet(GearInstance gear)
    {
        lootDrop = gear;
        // The number of the rarity picks the palette variation, so the rarities must keep the
        // order of the palette.
        Wear(
            currentDropletDef.palleteSprite,
            (int)gear.rarity,
            (Idle, currentDropletDef.GetIdleClipVariation("loot_" + gear.GearDef.GearTypeString)),
            (Death, currentDropletDef.deathClip)
        );
        Icon_OrvAnimator.PlayAnimationName(Idle);
    }

    public void InitChestDroplet(ChestInst chest)
    {
        lootDrop = chest;
        // TouchGround plays the bounce clip by its key, so it has to be registered here together
        // with the idle one.
        Wear(null, 0, (ANIM_CHEST_IDLE, chest.GetRarity().GetChestDropletClip()), (ANIM_CHEST_BOUNCE, chest.GetRarity().GetChestDropletBounceClip()));
        Icon_OrvAnimator.PlayAnimationName(ANIM_CHEST_IDLE);
    }

    /// <summary>Uses the item's own icon.</summary>
    public void InitDropletLookFromDefIcon(ILootDrop drop)
    {
        lootDrop = drop;
        Wear(null, 0, (Idle, drop.ExtractSpriteInst() is { } sprite ? OrvAnimationClip.MakeOneFrameAnim(sprite) : null));
        Icon_OrvAnimator.PlayAnimationName(Idle);
    }

    public void PlayIdleClipVariantIndex(int index)
    {
        // Leaves the look unchanged for an index outside the list: with 4 variations 0 to 3 pass,
        // and with none every index is refused.
        if (index < 0 || index >= currentDropletDef.idleClipVariations.Count)
            return;
        // Only the idle clip is registered again, so a death clip from ApplyAppearance is gone
        // afterwards.
        Wear(currentDropletDef.palleteSprite, currentDropletDef.palleteVariation, (Idle, currentDropletDef.idleClipVariations[index]));
        Icon_OrvAnimator.PlayAnimationName(Idle);
    }

    public void PlayRandomIdleClip() => PlayIdleClipVariantIndex(Rng.Range(0, currentDropletDef.idleClipVariations.Count));

    /// <summary>Shows the droplet in the interface, above the panels of its screen and without a shadow.</summary>
    public void ShowInInterface(Transform parent, float scale)
    {
        Transform.SetParent(parent, false);
        Transform.LocalScale = new Vector3(scale, scale, 1);
        Icon_T.LocalPosition = Vector3.Zero;
        Shadow_SpriteRenderer.Sprite = null;
        (Icon_SpriteRenderer.SortingLayer, Icon_SpriteRenderer.SortingOrder) = (SortingLayer.Default, 1);
    }

    public void SetDeathPalette()
    {
        // Applied when the content is given, before Die. Without a death palette the icon keeps
        // its colours.
        if (currentDropletDef.deathPaletteSprite is { } palette)
            Icon_PaletteRenderer.SetPalette(palette, currentDropletDef.deathPaletteVariation);
    }
}
