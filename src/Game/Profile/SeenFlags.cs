namespace Emberway;

/// <summary>The hints that each player sees once: their texts here, and which of them were seen.</summary>
public sealed class SeenFlags : OrvScriptableDataFile<SeenFlags>
{
    /// <summary>Unknown bits are kept.</summary>
    public static SeenFlag currentFlags;

    public static List<PopupTipContent> tutorialTips = [];
    public static readonly SeenFlag[] tutorialTipsFlags = [SeenFlag.swingWeapon, SeenFlag.useShield, SeenFlag.useChargeAttack];

    public PopupTipContent firstAbility = new();
    public PopupTipContent firstGear = new();
    public PopupTipContent firstSkill = new();
    public PopupTipContent swingWeapon = new();
    public PopupTipContent useShield = new();
    public PopupTipContent useChargeAttack = new();
    public PopupTipContent firstRangedEnemy = new();
    public PopupTipContent firstPotion = new();
    public PopupTipContent firstCombo = new();
    public PopupTipContent firstCast = new();
    public PopupTipContent firstSuper = new();
    public PopupTipContent firstItem = new();
    public PopupTipContent firstTool = new();
    public PopupTipContent firstReward = new();
    public PopupTipContent firstAuto = new();

    /// <summary>The hint for a button of the run's HUD.</summary>
    public PopupTipContent ButtonTip(SeenFlag flag) =>
        flag switch
        {
            SeenFlag.firstPotion => firstPotion,
            SeenFlag.firstCombo => firstCombo,
            SeenFlag.firstSuper => firstSuper,
            SeenFlag.firstItem => firstItem,
            SeenFlag.firstTool => firstTool,
            SeenFlag.firstReward => firstReward,
            SeenFlag.firstAuto => firstAuto,
            _ => firstCast,
        };

    public override OrvDataValidationResults? Validate() => null;

    public void Init(ulong onLoad)
    {
        currentFlags = (SeenFlag)onLoad;
        tutorialTips = [swingWeapon, useShield, useChargeAttack];
    }

    /// <summary>True when all bits of the flag were seen.</summary>
    public static bool HasSeen(SeenFlag flag) => (currentFlags & flag) == flag;

    public static void SetSeenFlag(SeenFlag flag, bool enable) => currentFlags = enable ? currentFlags | flag : currentFlags & ~flag;

    [StaticReset]
    public static void Reset()
    {
        currentFlags = 0;
        tutorialTips = [];
    }
}
