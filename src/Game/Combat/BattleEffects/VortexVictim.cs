namespace Emberway;

/// <summary>A monster that a vortex has caught.</summary>
public sealed class VortexVictim
{
    readonly Living<Monster> monster;
    readonly Vector2 startOffset;
    float timer;

    public VortexVictim(Monster monster, Vector2 center)
    {
        this.monster = monster;
        startOffset = monster.Transform.Position.Vec2() + monster.monsterDef.offsets.colliderOffset - center;
        monster.positionContrained = true;
    }

    public Monster? Monster => monster.Value;

    /// <summary>Pulls the monster; heavy monsters resist longer.</summary>
    public void Pull(Vector2 center, float dt)
    {
        if (Monster is not { } caught)
            return;
        timer = Math.Clamp(timer + caught.monsterDef.knockbackMultiplier * dt, 0, 1);
        caught.Transform.SetXY(center - caught.monsterDef.offsets.colliderOffset + startOffset * (1 - timer));
    }

    public void Release() => Monster?.positionContrained = false;
}
