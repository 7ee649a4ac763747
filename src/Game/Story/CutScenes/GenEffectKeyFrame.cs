namespace Emberway;

/// <summary>Plays an effect at a position relative to the scene's origin.</summary>
public class GenEffectKeyFrame() : CutSceneKeyFrame(CutsceneKeyFrameType.GenEffect)
{
    public Vector2 position;
    public GenEffectType effect;

    /// <summary>The palette row; -1 uses the effect's own.</summary>
    public int palletOverride = -1;
    public float speedMultiplier = 1;

    /// <summary>The duration in seconds that the act assumes for the effect.</summary>
    public float fakeDuration = 0.25f;

    public override float EndTime() => timeStamp + fakeDuration;

    public override void PerformAction(CutSceneComponentCache? cache) =>
        Game.CreateGenEffect(CutScene.worldContainer!.Position.Vec2() + position, effect, palletOverride, speedMultiplier: speedMultiplier);
}
