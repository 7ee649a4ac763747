namespace Emberway;

/// <summary>Numbers and words over the heads of the fighters.</summary>
public sealed partial class Game
{
    public static void CreateDamageLabel(Vector3 worldPos, float damageAmount, DamageFontType type)
    {
        if (float.IsNaN(damageAmount))
            return;
        var gain = type == DamageFontType.HealHP || type == DamageFontType.HealAP && damageAmount > 0;
        DamageLabelCreated?.Invoke(worldPos, $"{(gain ? "+" : "")}{damageAmount:0.#}", type);
    }

    public static FXManager.FXLabel? CreateBuffLabel(Vector3 worldPos, string text, UIInGameLabelType type) =>
        FXManager.initialized ? FXManager.SpawnScrollLabel(UI.WorldToUI(worldPos), text, type) : null;

    /// <summary>Shows a text once when several monsters at one place would show the same.</summary>
    public static void CreateCrowdLabel(Vector3 worldPos, string text, UIInGameLabelType type)
    {
        if (!FXManager.HasJustSaid(text))
            CreateBuffLabel(worldPos, text, type);
    }

    public static void CreateUpFadeLabel(Vector3 worldPos, string text, UIInGameLabelType type)
    {
        if (FXManager.initialized)
            FXManager.SpawnUpAndFade(UI.WorldToUI(worldPos), text, type);
    }

    public static void CreateChooseChestScrollUpAndFade(Vector3 worldPos, string text, UIInGameLabelType type, FXLabelData labelData)
    {
        if (FXManager.initialized)
            FXManager.SpawnChooseChestScrollUpAndFade(UI.WorldToUI(worldPos), text, type, labelData);
    }

    public static void BlockedLabel() => CreateCrowdLabel(new Vector3(player.CenterPos, 0), TEXT("ui_battle_blocked"), UIInGameLabelType.Block);
}
