namespace Emberway;

/// <summary>A projectile that has stuck to the hero. It deals damage at regular intervals and finally falls off.</summary>
/// <param name="transform">The projectile's own transform.</param>
/// <param name="stuckTransform">The transform that it sticks to, at a point in that transform's space.</param>
public sealed class Parasite(
    ParasiteData data,
    OrvSprite? orvSprite,
    Action onDealDamage,
    Transform transform,
    Transform stuckTransform,
    Vector2 localPosToStick
)
{
    float curDamageTime = data.damageTickTime;
    float curDeathTime = data.deathTime;
    public bool dead;

    public bool IsOn => !dead && transform.Object.ActiveInTree;

    public void Tick(float dt)
    {
        if (dead)
            return;
        curDamageTime -= dt;
        curDeathTime -= dt;
        transform.Position = stuckTransform.TransformPoint(new Vector3(localPosToStick, 0));
        if (curDamageTime <= 0)
        {
            onDealDamage();
            orvSprite?.Highlight(data.onDamageHighlight);
            curDamageTime = data.damageTickTime;
        }
        if (curDeathTime > 0)
            return;
        dead = true;
        Game.player.parasites.Remove(this);
    }
}
