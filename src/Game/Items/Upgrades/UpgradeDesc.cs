using System.Globalization;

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

    // One line of what an upgrade brings.

    const float LeastGain = 0.1f;

    public string GetBarSprite() => $"upgrade_bar_fill{(int)upgradeBarType}";

    public string GetGlowBarSprite() => $"upgrade_bar_fill_glow{(int)upgradeBarType}";

    public float GetCurValue(int level) => Shown(baseVal + growthVal * (level - 1));

    float Shown(float value) => showOnlyWholeNumbers ? MathF.Truncate(value) : value;

    public float GetRatio(int level) => GetCurValue(level) / maxProg;

    /// <summary>The value now, and in green what the next level adds.</summary>
    public string GetNewAmountString(int level, out bool doesShowIncrease)
    {
        var value = GetCurValue(level);
        var gain = GetCurValue(level + 1) - value;
        doesShowIncrease = gain >= LeastGain;
        var text = value.ToString(CultureInfo.InvariantCulture) + (showPercent ? "%" : "");
        return doesShowIncrease ? $"{text} [00ff00](+{gain.ToString("0.0", CultureInfo.InvariantCulture).RemoveLastOccurance(".0")})[-]" : text;
    }
}
