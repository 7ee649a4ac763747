namespace Emberway;

/// <summary>A shot that has stuck to the hero: it stays there, hurts again and again, and falls off in the end.</summary>
/// <param name="transform">Its own place.</param>
/// <param name="stuckTransform">What it sticks to, at a point of that one's own space.</param>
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
