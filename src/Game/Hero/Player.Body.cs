namespace Emberway;

/// <summary>The hero's position and size.</summary>
public sealed partial class Player
{
    /// <summary>
    /// The size of the body in the sprite's frame, which has room for every swing. The hero stands on the middle of the lower edge.
    /// </summary>
    const float BodySize = 1.125f;

    public Vector2 Position => Transform.Position.Vec2();

    public Vector2 CenterPos => Body_T.Position.Vec2().AddY(HalfHeight);

    public float Height => BodySize;

    public float Width => BodySize;

    public float HalfHeight => BodySize / 2;

    public float HalfWidth => BodySize / 2;

    public Vector2 HeadPos => Position.AddY(Height);

    public Vector2 NeckPos => Position.AddY(HalfHeight);

    public Vector2 ColliderCenter => Position + Player_CircleCollider2D.Offset;

    public float Radius => Player_CircleCollider2D.Radius;

    public Bounds ColliderBounds => new(new Vector3(ColliderCenter, 0), new Vector3(Radius, Radius, 0));

    /// <summary>Creates an effect that stays beside the running hero.</summary>
    public GenEffect Carry(GenEffectType type, Vector2 place, float speed = 1)
    {
        var effect = Game.CreateGenEffect(place, type, speedMultiplier: speed);
        effect.SetParentAndOffset(Transform, new Vector3(place, 0));
        return effect;
    }

    /// <summary>Below this height a hit no longer pushes the hero back, so that the hero stays on the screen.</summary>
    public float KnockBackCutoffY => CameraController.Min.Y + Game.Def.knockBackCutoffY;
}
