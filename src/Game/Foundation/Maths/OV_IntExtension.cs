namespace Emberway;

public static class OV_IntExtension
{
    static readonly string[] romanNumerals = ["", "I", "II", "III", "IV", "V", "VI", "VII", "VIII", "IX", "X", "X+"];

    public static string ToCommaString(this int amount) => $"{amount:n0}";

    public static string ToCommaString(this long amount) => $"{amount:n0}";

    public static string ToRomanNumerals(this int amount) => romanNumerals[Math.Clamp(amount, 0, romanNumerals.Length - 1)];

    /// <summary>Wraps around at both ends of the range, which includes both values.</summary>
    public static int WrapInt(this int value, int min, int max)
    {
        var range = max - min + 1;
        var offset = (value - min) % range;
        return min + (offset < 0 ? offset + range : offset);
    }

    /// <summary>Rounds towards zero to a multiple.</summary>
    public static int RoundTo(this int value, int round) => value - value % round;

    /// <summary>The upper limit is excluded.</summary>
    public static bool InRange(this int i, int min, int max) => min <= i && i < max;

    /// <summary>Whether the number is the hash of an animator state's name.</summary>
    public static bool IsAnimatorName(this int i, string name) => i == Animator.StringToHash(name);

    public static DateTime UnixTimeSecondsToDateTime(this int seconds) => OV_StringExtension.EpochTime.AddSeconds(seconds);
}
