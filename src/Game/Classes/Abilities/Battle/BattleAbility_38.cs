namespace Emberway;

/// <summary>Flurry: a swing at once, also in the middle of another one.</summary>
public sealed class BattleAbility_38 : StanceAbility
{
    const float Ahead = 0.9f;

    public override void Use(bool freeCast)
    {
        player.UseWeapon(fromEviscerate: true);
        Show(EffectType.eviscerate, EffectOverlayType.SwordOverlay, Ahead);
        base.Use(freeCast);
    }
}
