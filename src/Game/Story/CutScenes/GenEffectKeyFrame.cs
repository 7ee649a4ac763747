namespace Emberway;

/// <summary>An effect at a place, seen from where the scene stands.</summary>
public class GenEffectKeyFrame() : CutSceneKeyFrame(CutsceneKeyFrameType.GenEffect)
{
    public Vector2 position;
    public GenEffectType effect;

    /// <summary>-1 is the effect's own.</summary>
    public int palletOverride = -1;
    public float speedMultiplier = 1;

    /// <summary>Seconds that it is reckoned with.</summary>
    public float fakeDuration = 0.25f;

    public override float EndTime() => timeStamp + fakeDuration;

    public override void PerformAction(CutSceneComponentCache? cache) =>
        Game.CreateGenEffect(CutScene.worldContainer!.Position.Vec2() + position, effect, palletOverride, speedMultiplier: speedMultiplier);
}
