/*
 * Plays the pose, sound and overlay in Use and leaves the poison status to OnShown, so the weapon
 * is not yet poisoned when Use returns.
 */
namespace Emberway;

/// <summary>Poison Tip: the next hits of the weapon cause poison.</summary>
public sealed class BattleAbility_34 : StanceAbility
{
    public override void Use(bool freeCast)
    {
        base.Use(freeCast);
        player.PlayAnimation(nameof(PlayerAnimations.poison_tipped), true);
        Audio.PlaySound(SoundFXType.AbilityRoguePoisonTouch);
        Show(EffectType.poison_tipped, EffectOverlayType.Fg);
    }

    protected override void OnShown() => player.AddStatusEffect(new StatusEffect(StatusEffectType.PoisonTouch, player, StatusEffectLevel));
}
