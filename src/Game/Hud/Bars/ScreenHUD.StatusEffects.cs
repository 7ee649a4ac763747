/*
 * Keeps the status effect widgets of the HUD's grid in one list, which a refresh refills from an
 * actor, a tick advances and the cleanup hands to UIComponents.
 */
namespace Emberway;

/// <summary>What does the hero good or ill for a while.</summary>
public sealed partial class ScreenHUD
{
    UIGrid StatusGrid_UIGrid = null!;
    readonly List<CmpStatusEffect> _statusEffects = [];

    public void RefreshStatusEffects(Actor actor) => CmpStatusEffect.Refill(_statusEffects, StatusGrid_UIGrid, actor);

    void UpdateStatusEffects(float dt)
    {
        foreach (var effect in _statusEffects)
            effect.Tick(dt);
    }

    void CleanupStatusEffects() => UIComponents.CleanupOrvCmpList(_statusEffects);
}
