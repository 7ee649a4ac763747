/*
 * Holds the settings of one pickup type, which Pickup.Init applies and GetPickedUp turns into a
 * reward.
 */
namespace Emberway;

public sealed class PickupDef
{
    public PickupType type;
    public float colliderRadius = 0.5f;
    public Vector2 colliderOffset;
    public bool clickable = true;

    /// <summary>The amount of gold, experience or gems.</summary>
    public int pickupAmount;

    public Vector2 positionOffset;
    public Palette? normalPalette;
    public int palleteVariation;
    public OrvAnimationClip? idleClip;
    /// <summary>
    /// Null makes the pickup vanish in the step in which it is collected.
    /// </summary>
    public OrvAnimationClip? deathClip;
    public Sprite? shadowSprite;
    public Vector2 shadowOffset;
    public SoundFXType pickupSound;
    public Spawnables? onPickupSpawnables = new();
}
