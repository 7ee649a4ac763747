namespace Emberway;

/// <summary>The offsets of a monster's parts from its position.</summary>
public class MonsterOffsets
{
    public Vector2 originOffset;
    public Vector2 hpBarOffset;
    public Vector2 headOffset;
    public Vector2 colliderOffset;
    public float colliderRadius = 0.5f;
    public Vector2 bodySize = new(0.5f, 0.5f);
    public Vector2 bodyOffset;
    public Vector2 deathOffset;
    public Vector2 hitEffectOffset;
    public float hitEffectRadius = 0.5f;
    public Vector2 attackCircleOffset;
    public float attackRadius = 0.5f;

    public MonsterOffsets Clone() => (MonsterOffsets)MemberwiseClone();
}
