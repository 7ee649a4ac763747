/*
 * Pairs an increase per point of luck with a cap; cap divided by increase gives the luck beyond
 * which more is wasted. With these defaults loot is full at 25 luck (25 / 1) and criticals at 500
 * (20 / 0.04).
 */
namespace Emberway;

/// <summary>How much each point of luck adds to each chance, and the limits.</summary>
public class LuckData : OrvData
{
    public float luckLootIncrease = 1;
    public float luckLootCap = 25;
    public float luckCriticalIncrease = 0.04f;
    public float luckCriticalCap = 20;
    public float luckScavengeRareIncrease = 0.0025f;
    public float luckScavengeRareCap = 1.25f;
    /// <summary>
    /// Mythic and legendary finds fill up last, at about 833 luck (0.5 / 0.0006 and 0.25 / 0.0003).
    /// </summary>
    public float luckScavengeMythicIncrease = 0.0006f;
    public float luckScavengeMythicCap = 0.5f;
    public float luckScavengeLegendaryIncrease = 0.0003f;
    public float luckScavengeLegendaryCap = 0.25f;
    public float luckRejuvenateIncrease = 0.02f;
    public float luckRejuvenateCap = 10;
    public float luckCopyAbilityIncrease = 0.004f;
    public float luckCopyAbilityCap = 2;
    public float luckAutoAbilityIncrease = 0.005f;
    public float luckAutoAbilityCap = 2.5f;
    public float luckFreeItemIncrease = 0.008f;
    public float luckFreeItemAbilityCap = 4;
}
