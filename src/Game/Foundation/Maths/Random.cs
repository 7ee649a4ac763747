namespace Emberway.Utils;

/// <summary>Random decisions with chances in percent.</summary>
public static class Random
{
    public static bool Bool() => Rng.Range(0, 2) == 0;

    public static bool PassesRandomRoll(int amount) => Rng.Range(0, 100) < amount;

    public static bool PassesRandomRoll(float amount) => Rng.Range(0f, 100f) <= amount;
}
