namespace Emberway;

/// <summary>An object that drops to the ground and bounces away, lower each time, until it rests.</summary>
/// <param name="mainT">Moves over the ground.</param>
/// <param name="iconT">Its local height is the height above the ground.</param>
public sealed class BouncyThing(Transform mainT, Transform iconT, SpriteRenderer? shadowSpriteRenderer)
{
    /// <summary>Shorter bounces are silent.</summary>
    const float AudibleTime = 0.1f;

    BouncyThingData data = new();
    float currentBounceTime;
    float curYVelocity;
    Vector2 dir;
    public bool dead;

    public void Init(BouncyThingData data)
    {
        this.data = data;
        dir = data.deadFall ? Vector2.Zero : RandomWay();
        (currentBounceTime, curYVelocity, dead) = (0, data.initialYVelocity, false);
    }

    static Vector2 RandomWay() => new Vector2(Rng.Range(0.3f, 1), Rng.Range(0.3f, 1)).RandomFlipXY();

    public void Tick(float dt)
    {
        currentBounceTime += dt;
        mainT.Position += new Vector3(dir * (data.speed * dt), 0);
        curYVelocity += data.gravity * dt;
        iconT.IncLocalY(curYVelocity);
        CastShadow();
        if (iconT.LocalPosition.Y <= 0)
            Land();
    }

    void CastShadow()
    {
        if (shadowSpriteRenderer is null)
            return;
        shadowSpriteRenderer.Sprite = null;
        shadowSpriteRenderer.Transform.SetLocalY(data.shadowYOffset);
        if (data.shadowDist.Length != data.shadowSprites.Length)
            return;
        for (var i = 0; i < data.shadowDist.Length; i++)
        {
            if (iconT.LocalPosition.Y < data.shadowDist[i])
                shadowSpriteRenderer.Sprite = data.shadowSprites[i];
        }
    }

    /// <summary>An object that fell straight down gets its direction at the first bounce.</summary>
    void Land()
    {
        if (data.deadFall && dir == Vector2.Zero)
            dir = RandomWay();
        iconT.SetLocalY(0);
        curYVelocity *= -data.coefficientOfRestitution;
        if (currentBounceTime > AudibleTime)
            Audio.PlaySound(data.bounceSoundFX, worldSoundSource: mainT);
        dead = currentBounceTime <= data.finishingBounceTime;
        currentBounceTime = 0;
    }
}
