/*
 * Runs one pickup from spawning to removal. Init looks up the definition and sets the look; Tick
 * then waits for the hero to overlap the collider on the ground, and GetPickedUp pays the reward.
 * From then on the pickup follows the hero until its death clip ends and Vanish sets isDead, which
 * IsGone reports. A coin of the minigame also watches whether the hero has passed it.
 */
namespace Emberway;

/// <summary>Lies on the road until the hero runs over it, then follows the hero while it fades.</summary>
public sealed class Pickup : WorldThing
{
    const float OffScreenMargin = 1;
    const float RideBelowCenter = 0.3f;
    const float MissedBelowHero = 1.2f;
    const float MissedBesideHero = 0.4f;

    const string Idle = "idle";
    const string Death = "death";

    static readonly string[] animationKeys = [Idle, Death];

    Transform Shadow_T = null!;

    public PickupDef? curDef;
    public bool isPickedUp;
    public bool isDead;
    /// <summary>
    /// Set once the miss check has been decided, so a coin can end the combo only once.
    /// </summary>
    public bool resetCombo;

    /// <summary>The area of the node that spawned the pickup; its rewards count for this area.</summary>
    public int spawnedAreaId;

    public override bool IsGone => isDead;

    public Vector2 ColliderCenter => Position + curDef!.colliderOffset;

    public void Init(PickupType type, int spawnedAreaId)
    {
        this.spawnedAreaId = spawnedAreaId;
        resetCombo = false;
        isDead = false;
        isPickedUp = false;
        curDef = PickupDefs.GetDef(type);
        // An unknown type leaves curDef null and the pickup gone at once; the methods that use
        // curDef! need a known type.
        if (curDef is not { } def)
        {
            isDead = true;
            return;
        }
        Bind();
        Position += def.positionOffset;
        // The child transform is reset so that nothing from an earlier animation shifts, turns or
        // scales the sprite.
        Renderer_T.LocalPosition = Vector3.Zero;
        Renderer_T.LocalRotation = 0;
        Renderer_T.LocalScale = Vector3.One;
        ApplyAppearance(animationKeys, [def.idleClip, def.deathClip], def.normalPalette, def.palleteVariation);
        Shadow_SpriteRenderer.Sprite = def.shadowSprite;
        Shadow_T.LocalPosition = new Vector3(def.shadowOffset, 0);
        Renderer_OrvAnimator.PlayAnimationName(Idle);
    }

    public override void Tick(float dt)
    {
        if (IsBelowScreen(OffScreenMargin))
            isDead = true;
        var player = Game.player;
        if (player.Exists())
        {
            // Overlapping counts only while the hero is on the ground, so a jump passes over the
            // pickup.
            if (!isPickedUp && player.OnGround && Game.PlayerOverlapCircle(ColliderCenter, curDef!.colliderRadius))
                GetPickedUp();
            else if (isPickedUp && !isDead)
                Position = player.CenterPos - new Vector2(0, RideBelowCenter);
            CheckMissed(player);
        }
        SortByHeight(0);
    }

    /// <summary>A coin that a minecart misses on its own track ends the combo.</summary>
    void CheckMissed(Player player)
    {
        // Only a coin more than 1.2 below the hero counts as passed: with the hero at y 10, one at
        // 8.7 does and one at 8.9 doesn't yet.
        if (curDef!.type != PickupType.MinigameCoin || resetCombo || Position.Y >= player.Position.Y - MissedBelowHero)
            return;
        // Set before the sideways test, so a coin on another track is dismissed for good too. With
        // a limit of 0.4, a coin 0.3 to the side ends the combo and one 0.5 away doesn't.
        resetCombo = true;
        if (MathF.Abs(Position.X - player.Position.X) < MissedBesideHero)
            MinecartMadness.current?.ResetCombo();
    }

    public void GetPickedUp()
    {
        var def = curDef!;
        Game.player.OrNone()?.CollectedPickup(this);
        isPickedUp = true;
        GrantReward(def);
        def.onPickupSpawnables?.Spawn(Transform.Position, spawnedAreaId);
        Audio.PlaySound(def.pickupSound);
        // Without a death clip there is no end of an animation to wait for, so the pickup is gone
        // at once.
        if (def.deathClip is null)
            isDead = true;
        else
            PlayThen(Death, Vanish);
    }

    void Vanish()
    {
        // The callback is cleared so that a later animation on this animator doesn't call Vanish
        // again.
        Renderer_OrvAnimator.onFinished = null;
        isDead = true;
    }

    void GrantReward(PickupDef def)
    {
        // Types without a case, such as MinigameCoin, grant nothing here; their effect can only
        // come from CollectedPickup or the spawnables.
        switch (def.type)
        {
            case PickupType.Coin or PickupType.LargeCoinBag:
                Audio.PlaySound(SoundFXType.BattleCoinCollect);
                PlayerManager.ModifyGold(def.pickupAmount, false);
                break;
            // The condition covers both bag sizes: an amount of 0 or less adds no experience.
            case PickupType.SmallXPBag or PickupType.LargeXPBag when def.pickupAmount > 0:
                PlayerManager.AddXp(def.pickupAmount, true);
                break;
            case PickupType.Gem:
                Audio.PlaySound(SoundFXType.BattleCoinCollect);
                PlayerManager.ModifyGems(def.pickupAmount);
                break;
        }
    }

    public bool ClickedInPickup() => Game.ClickingWithinRadius(ColliderCenter, curDef!.colliderRadius);
}
