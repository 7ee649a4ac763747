/*
 * Tints the hero by passing a colour to the body's palette renderer and to that of each gear slot
 * in use. Flashes go through Flash, which sets a colour offset and starts _flashTimer; target
 * marks go through MarkAsTarget, which sets the target colour and its flag. Both reach the
 * renderers by way of OnLayers.
 */
namespace Emberway;

/// <summary>Short tints over the whole hero, for hits, used items and targets.</summary>
public sealed partial class Player
{
    const float FlashTime = 0.1f;

    static readonly Vector4 DAMAGE_FLASH_COLOR = new(0.5f, 0, 0, 0);
    static readonly Vector4 USE_ITEM_OR_ABILITY_FLASH_COLOR = new(0.5f, 0.5f, 0.5f, 0);
    static readonly Vector4 TARGET_HIGHLIGHT_COLOR = new(0.5f, 0.5f, 0.5f, 0);

    float _flashTimer;
    bool _showTargetHighlight;
    float _targetTimer;

    public void FlashForTakingDamage() => Flash(DAMAGE_FLASH_COLOR);

    public void FlashForItemOrAbilityUse() => Flash(USE_ITEM_OR_ABILITY_FLASH_COLOR);

    void Flash(Vector4 color)
    {
        ApplyColorOffset(color);
        // The time starts afresh and isn't added: a hit with 0.04 left gives 0.1, not 0.14.
        _flashTimer = FlashTime;
    }

    public void HighlightTarget() => MarkAsTarget(true, TARGET_HIGHLIGHT_COLOR);

    public void UnhighlightTarget() => MarkAsTarget(false, Vector4.Zero);

    void MarkAsTarget(bool marked, Vector4 color)
    {
        ApplyTargetColor(color, 0);
        _showTargetHighlight = marked;
        _targetTimer = 0;
    }

    public void ApplyColorOffset(Vector4 offset) => OnLayers(layer => layer.ApplyColorOffset(offset));

    public void ApplyTargetColor(Vector4 color, float value) => OnLayers(layer => layer.ApplyTargetColor(color, value));

    public void ApplyTargetValue(float value) => OnLayers(layer => layer.ApplyTargetValue(value));

    /// <summary>
    /// Needs the _allGear that PrepareGear fills, so no tint may be applied before that.
    /// </summary>
    void OnLayers(Action<PaletteRenderer> apply)
    {
        apply(Body_PaletteRenderer);
        foreach (var gear in _allGear)
        {
            if (!gear.IsEmpty())
                apply(gear.paletteRenderer);
        }
    }
}
