namespace Emberway;

/// <summary>
/// Something small that pops out of a source, bounces on the ground and then flies to the hero, lies there or fades. It gives what it
/// holds once; back in its pool it remembers nothing.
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

    /// <summary>From which height on the shadow looks like the sprite of the same index; with fewer sprites it never changes.</summary>
    public float[] shadowDist = [];

    public Sprite[] shadowSprites = [];
    public Sprite[] chestShadowSprites = [];
    public float clickRadius = 0.5f;

    public DropletDef currentDropletDef = new();
    public LootDropletState state;
    public bool canBeClicked;
    public bool fliesToPlayer;

    /// <summary>What it carries; none for those that only restore or decorate.</summary>
    public ILootDrop? lootDrop;

    /// <summary>Its news is told wherever the player is.</summary>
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

    /// <summary>Replaces what the definition pays.</summary>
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

    /// <summary>What is being collected passes before the hero.</summary>
    void Sort()
    {
        if (Icon_OrvAnimator.CurrentAnimationKey == Death && Game.player.Exists())
            Icon_SpriteRenderer.SortingOrder = Game.player.playerSortOrder + 5;
        else
            Game.SetSortOrderDepending(Icon_SpriteRenderer, Shadow_T, currentDropletDef.sortingOrderOffset);
        Game.SetSortOrderDepending(Shadow_SpriteRenderer, Shadow_T);
    }
}
