namespace Emberway;

/// <summary>A person or a thing that answers a tap. Its whole look stands here.</summary>
public sealed class ClickableNC : NodeComponent
{
    public enum ClickableType
    {
        None = 0,
        Ruzado = 1,
        Dialog = 2,
        Mixy = 3,
        Moxie = 4,
        Halmon = 5,
    }

    public ClickableType clickType;
    public OrvAnimationClip? idleClip;
    public OrvAnimationClip? onCickClip;
    public OrvAnimationClip? afterClickClip;
    public Palette? paletteSprite;
    public int paletteVariation;
    public WorldSortingLayers sortingLayer;
    public float sortingLayerOffset;
    public DialogueTree? onClickDialog;
    public Vector2 notificationPosition;

    public override SceneObject? Spawn() => Game.CreateClickable(this, WorldPos).Object;
}
