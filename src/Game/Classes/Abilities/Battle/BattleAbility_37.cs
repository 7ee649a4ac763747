/*
 * Starts the pose in Use and marks up to GetValue(0) monsters in OnShown. The nearest ones are
 * chosen at that later moment, so monsters that moved or died since Use are judged by their
 * current state.
 */
namespace Emberway;

/// <summary>Shadow Touch: the nearest enemies are marked, and take more damage.</summary>
public sealed class BattleAbility_37 : StanceAbility
{
    public override void Use(bool freeCast)
    {
        base.Use(freeCast);
        player.PlayAnimation(nameof(PlayerAnimations.shadow_touch));
        Audio.PlaySound(SoundFXType.AbilityRogueShadowTouch);
        Show(EffectType.shadow_touch, EffectOverlayType.Bg);
    }

    protected override void OnShown()
    {
        foreach (var (monster, _) in ActorFactory.GetOnScreenMonstersClosestToPlayer(player.Transform.Position, float.MaxValue).Take((int)GetValue(0)))
            monster.AddStatusEffect(new StatusEffect(StatusEffectType.ShadowTouch, player, StatusEffectLevel));
    }
}
