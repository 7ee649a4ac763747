namespace Emberway;

public sealed class PickupDef
{
    public PickupType type;
    public float colliderRadius = 0.5f;
    public Vector2 colliderOffset;
    public bool clickable = true;

    /// <summary>How much gold, experience or how many gems it is worth.</summary>
    public int pickupAmount;

    public Vector2 positionOffset;
    public Palette? normalPalette;
    public int palleteVariation;
    public OrvAnimationClip? idleClip;
    public OrvAnimationClip? deathClip;
    public Sprite? shadowSprite;
    public Vector2 shadowOffset;
    public SoundFXType pickupSound;
    public Spawnables? onPickupSpawnables = new();
}
