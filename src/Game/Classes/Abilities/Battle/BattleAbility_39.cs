/*
 * Plays the pose in Use and releases the shadows in EnableAbility, as projectiles that run up the
 * road side by side.
 */
namespace Emberway;

/// <summary>Shadow Strike: the hero's shadow strikes first.</summary>
public sealed class BattleAbility_39 : StanceAbility
{
    const float BetweenShadows = 0.5f;

    public override void Use(bool freeCast)
    {
        base.Use(freeCast);
        player.PlayAnimation(nameof(PlayerAnimations.shadow_strike));
        Show(EffectType.shadow_strike, EffectOverlayType.SwordOverlay);
    }

    public override void EnableAbility()
    {
        var more = (int)player.GetAttributeValue(Attrib.ShadowStrikeAdditionalShadow);
        for (var i = 0; i <= more; i++)
        {
            // Centres the row on the hero: two more shadows give offsets of -0.5, 0 and 0.5, one
            // more gives -0.25 and 0.25.
            var place = player.Position.AddX(BetweenShadows * (i - more / 2f));
            ProjectileManager.CreateProjectile(ProjectileType.ShadowStrike, ProjectileLevel, new Vector3(place, 0), player, Vector2.UnitY);
        }
    }
}
