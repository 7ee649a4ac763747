namespace Emberway;

/// <summary>An entrance at an outpost: its looks, and where it leads.</summary>
public sealed class ClickWarpDef : OrvData
{
    public ClickWarpType warpType;

    /// <summary>The id of the minigame, the fishing spot or the dungeon; a dungeon has the same id as its area.</summary>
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
