namespace Emberway;

public sealed partial class Game
{
    public const int SECONDS_IN_MIN = 60;
    public const int SECONDS_IN_HOUR = 60 * SECONDS_IN_MIN;
    public const int SECONDS_IN_DAY = 24 * SECONDS_IN_HOUR;
    public const int SECONDS_IN_WEEK = 7 * SECONDS_IN_DAY;

    public const string TAG_PLAYER = "player";
    public const string TAG_PLAYER_WEAPON = "playerWeapon";
    public const string TAG_PLAYER_PROJECTILE = "playerProjectile";
    public const string TAG_ENEMY = "enemy";

    // Sprites of empty slots.
    public const string WEAPON_SLOT_FRAME = "slot_weapon";
    public const string ARMOR_SLOT_FRAME = "slot_armor";
    public const string HELMET_SLOT_FRAME = "slot_helmet";
    public const string ACCESSORY_SLOT_FRAME = "slot_relic";
    public const string ABILITY_SLOT_FRAME = "slot_inv";
    public const string ITEM_SLOT_FRAME = "slot_inv";
    public const string TOOL_SLOT_FRAME = "slot_inv";
    public const string PLAIN_FRAME = "slot_gear_basic";
    public const string LOCKED_SLOT_FRAME = "slot_inv_locked";
    public const string UNAVAILABLE_SLOT_FRAME = "slot_inv_capped";

    // Pages of inventories.
    public const int ROWS_PER_PAGE = 3;
    public const int SLOTS_PER_ROW = 5;
    public const int ROW_COLLIDER_HEIGHT = 32;
    public const int ROW_COLLIDER_WIDTH = 170;
    public const int ONE_ROW_Y_POSITION = -75;
    public const int THREE_ROW_Y_POSITION = -42;

    public const float CURTAIN_WIDTH = 3;
    public const float CURTAIN_OPEN_TIME = 1.5f;
    public const float VANISH_LOST_GEAR_TIME = 0.15f;
    public const float HIDE_BACKGROUND_TIMER = 0.7f;

    /// <summary>A spring strength at which the list jumps at once.</summary>
    public const float INSTANT_SPRING_STRENGTH = 100_000_000;

    public const int PixelsPerUnit = 32;
    public const float PIXEL_SIZE = 1f / PixelsPerUnit;

    /// <summary>The size of buffers for queries.</summary>
    public const int COLLISION_HIT_COUNT = 100;
}
