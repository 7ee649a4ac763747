namespace Emberway;

/// <summary>A door at an outpost: how it looks, and what lies behind it.</summary>
public sealed class ClickWarpDef : OrvData
{
    public ClickWarpType warpType;

    /// <summary>The minigame, the fishing nook, or the dungeon, which is also the id of its area.</summary>
    public int defId;

    public OrvAnimationClip? idleClip;
    public OrvAnimationClip? onClickClip;
    public OrvAnimationClip? afterClickClip;
    public Vector2 positionOffset;
    public WorldSortingLayers sortingLayer;
    public float sortingLayerOffset;
    public Palette? paletteSprite;
    public int paletteVariation;
}
