namespace Emberway;

/// <summary>Flurry: an extra swing at once, even during another swing.</summary>
public sealed class BattleAbility_38 : StanceAbility
{
    const float Ahead = 1.6f;

    public override void Use(bool freeCast)
    {
        player.UseWeapon(fromEviscerate: true);
        Show(EffectType.eviscerate, EffectOverlayType.SwordOverlay, Ahead);
        base.Use(freeCast);
    }
}
