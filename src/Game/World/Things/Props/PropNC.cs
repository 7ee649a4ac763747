namespace Emberway;

/// <summary>Puts a sprite effect on its node, as a decoration without rules.</summary>
public sealed class PropNC : NodeComponent
{
    public GenEffectType genEffectType;

    /// <summary>-1 keeps the effect's own palette row.</summary>
    public int paletteOverride = -1;

    public bool flipOnX;
    public bool destroyWhenFinished;

    public override bool CanSpawnDuringCredits() => true;

    public override SceneObject? Spawn() => Game.CreateProp(this, WorldPos).OrNone()?.Object;
}
