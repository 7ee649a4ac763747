/*
 * Turns the numbers of one upgrade effect into text, a bar ratio and sprite names. The values
 * shown all come from GetCurValue, so rounding is the same in the text and in the bar.
 */
namespace Emberway;

public class UpgradeDesc
{
    public string localizationToken = "";
    public UpgradeBarType upgradeBarType;
    public bool showOnlyWholeNumbers;
    public bool showPercent;
    public float baseVal;
    public float growthVal;
    public float maxProg;

    // A line that describes one effect of an upgrade.

    const float LeastGain = 0.1f;

    public string GetBarSprite() => $"upgrade_bar_fill{(int)upgradeBarType}";

    public string GetGlowBarSprite() => $"upgrade_bar_fill_glow{(int)upgradeBarType}";

    /// <summary>
    /// Level 1 gives baseVal, and each further level adds growthVal.
    /// </summary>
    public float GetCurValue(int level) => Shown(baseVal + growthVal * (level - 1));

    /// <summary>
    /// Cuts off the fraction instead of rounding: 2.9 becomes 2.
    /// </summary>
    float Shown(float value) => showOnlyWholeNumbers ? MathF.Truncate(value) : value;

    public float GetRatio(int level) => GetCurValue(level) / maxProg;

    /// <summary>The current value, and in green the increase with the next level.</summary>
    public string GetNewAmountString(int level, out bool doesShowIncrease)
    {
        var value = GetCurValue(level);
        // The gain is the difference of the shown values. With whole numbers, a base of 1 and a
        // growth of 0.4, level 1 shows no gain (1 to 1), but level 3 shows +1 (1.8 and 2.2 are cut
        // to 1 and 2).
        var gain = GetCurValue(level + 1) - value;
        doesShowIncrease = gain >= LeastGain;
        var text = $"{value}{(showPercent ? "%" : "")}";
        return doesShowIncrease ? $"{text} [00ff00](+{gain:0.#})[-]" : text;
    }
}
