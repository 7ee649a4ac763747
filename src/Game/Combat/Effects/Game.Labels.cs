/*
 * Turns damage, healing and status texts into events for whoever shows them; without a subscriber
 * a label is simply lost.
 */
namespace Emberway;

/// <summary>Numbers and words that rise over the fighters. The HUD shows them while it is open.</summary>
public sealed partial class Game
{
    public static event Action<Vector3, string, DamageFontType>? DamageLabelCreated;
    public static event Action<Vector3, string, UIInGameLabelType>? BuffLabelCreated;

    public static void CreateDamageLabel(Vector3 worldPos, float damageAmount, DamageFontType type)
    {
        if (float.IsNaN(damageAmount))
            return;
        // Healed HP always gets the plus, AP only above zero: 12.34 AP gives "+12.3", -5 AP gives
        // "-5".
        var gain = type == DamageFontType.HealHP || type == DamageFontType.HealAP && damageAmount > 0;
        DamageLabelCreated?.Invoke(worldPos, $"{(gain ? "+" : "")}{damageAmount:0.#}", type);
    }

    public static void CreateBuffLabel(Vector3 worldPos, string text, UIInGameLabelType type) => BuffLabelCreated?.Invoke(worldPos, text, type);

    /// <summary>
    /// Static events hold on to their subscribers until this runs; whoever still wants labels must
    /// subscribe again.
    /// </summary>
    public static void ForgetLabels() => (DamageLabelCreated, BuffLabelCreated) = (null, null);
}
