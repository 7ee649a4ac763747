namespace Emberway;

/// <summary>Shows a sprite effect on its node, purely as decoration.</summary>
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
