namespace Emberway;

/// <summary>
/// A small object that pops out of a source, bounces on the ground and then flies to the hero, stays there or fades. It gives its content once, and
/// is reset when it returns to its pool.
/// </summary>
public sealed partial class LootDroplet : Component
{
    const string ANIM_CHEST_IDLE = "IDLE";
    const string ANIM_CHEST_BOUNCE = "BOUNCE";
    const string Idle = "idle";
    const string Death = "death";
    const float ClickDelay = 0.3f;

    public static readonly LootItemTypes[] pebbles = [LootItemTypes.pebble0, LootItemTypes.pebble1, LootItemTypes.pebble2, LootItemTypes.pebble3];

    PaletteRenderer Icon_PaletteRenderer = null!;
    SpriteRenderer Icon_SpriteRenderer = null!;
    SpriteRenderer Shadow_SpriteRenderer = null!;
    OrvAnimator Icon_OrvAnimator = null!;
    Transform Icon_T = null!;
    Transform Shadow_T = null!;

    /// <summary>The height from which the shadow uses the sprite of the same index. Ignored when the number of sprites is different.</summary>
    public float[] shadowDist = [];

    public Sprite[] shadowSprites = [];
    public Sprite[] chestShadowSprites = [];
    public float clickRadius = 0.5f;

    public DropletDef currentDropletDef = new();
    public LootDropletState state;
    public bool canBeClicked;
    public bool fliesToPlayer;

    /// <summary>The content; null for droplets that only restore something or are decorations.</summary>
    public ILootDrop? lootDrop;

    /// <summary>Shows the notice about the loot wherever the player is.</summary>
    public bool forceShow;

    public bool playDeathAnim;
    public Action? OnDeath;
    public readonly BezierPathFollow bezierPathFollow = new();

    int _goldOverride;
    int _areaId;
    bool granted;

    public LootItemTypes Type => currentDropletDef.currentDropType;

    public int AreaId => _areaId;

    public int Gold => currentDropletDef.goldValue > 0 && _goldOverride != -1 ? _goldOverride : currentDropletDef.goldValue;

    public void Init(LootItemTypes dropletType, int areaId)
    {
        if (Icon_T is null)
            InstaFinderUtils.BindAll(this, Object);
        Routines.StopAll(Object);
        Transform.SetParent(null);
        Transform.LocalScale = Vector3.One;
        var def = currentDropletDef = Game.Def.dropletDefs.GetDef(dropletType)!;
        (state, lootDrop, OnDeath) = (LootDropletState.Alive, null, null);
        (canBeClicked, fliesToPlayer, playDeathAnim) = (def.canBeClicked, def.fliesToPlayer, true);
        (forceShow, granted, _goldOverride, _areaId) = (false, false, -1, areaId);
        StartBouncing(def);
        bezierPathFollow.Reset();
        bezierPathFollow.onBezierPathFinished = null;
        ApplyAppearance(def);
        Audio.PlaySound(AppearSound(def));
    }

    static SoundFXType AppearSound(DropletDef def) =>
        def.currentDropType switch
        {
            LootItemTypes.gearDroplet or LootItemTypes.keyItemDroplet or LootItemTypes.toolDroplet or LootItemTypes.itemDroplet =>
                SoundFXType.BattleItemAppeared,
            LootItemTypes.chestDroplet => SoundFXType.BattleChestDrop,
            LootItemTypes.goldDroplet => SoundFXType.None,
            _ => def.appearSound,
        };

    /// <summary>Replaces the amount of gold from the definition.</summary>
    public void overrideGoldAmount(int amount) => _goldOverride = amount;

    public void Tick(float dt)
    {
        Sort();
        if (!_initialized)
            return;
        if (WasTapped(dt))
        {
            FlyToPlayer(TapSpeedUp);
            return;
        }
        if (bezierPathFollow.followsBezierPath)
            FollowPath(dt);
        else if (!currentDropletDef.doesntBounce)
            HandleBounce(dt);
    }

    void FollowPath(float dt)
    {
        if (state != LootDropletState.Alive)
            return;
        bezierPathFollow.FollowBezierPath(dt);
        if (!bezierPathFollow.followingBezierPath)
            Die();
    }

    /// <summary>Sets the drawing order. Droplets that are being collected are drawn in front of the hero.</summary>
    void Sort()
    {
        if (Icon_OrvAnimator.CurrentAnimationKey == Death && Game.player.Exists())
            Icon_SpriteRenderer.SortingOrder = Game.player.playerSortOrder + 5;
        else
            Game.SetSortOrderDepending(Icon_SpriteRenderer, Shadow_T, currentDropletDef.sortingOrderOffset);
        Game.SetSortOrderDepending(Shadow_SpriteRenderer, Shadow_T);
    }
}
