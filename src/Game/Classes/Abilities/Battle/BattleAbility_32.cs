/*
 * Starts the pose, the sound and the overlay in Use, but grants the veil itself only in OnShown,
 * so the status does not begin with the button press.
 */
namespace Emberway;

/// <summary>Shadow Veil: the hero becomes hard to see.</summary>
public sealed class BattleAbility_32 : StanceAbility
{
    public override void Use(bool freeCast)
    {
        base.Use(freeCast);
        player.PlayAnimation(nameof(PlayerAnimations.shadow_veil));
        Audio.PlaySound(SoundFXType.AbilityRogueShadowVeil);
        Show(EffectType.shadow_veil, EffectOverlayType.Fg);
    }

    protected override void OnShown() => player.AddStatusEffect(new StatusEffect(StatusEffectType.ShadowVeil, player, StatusEffectLevel));
}
