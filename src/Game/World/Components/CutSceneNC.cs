namespace Emberway;

/// <summary>Where a cut scene begins: the hero halts there, and it plays. Its node must be placed anew before it plays again.</summary>
public sealed class CutSceneNC : NodeComponent
{
    public CutScene? toView;

    /// <summary>From here to where the scene stands.</summary>
    public Vector2 worldOffSet;

    bool stoppedPlayer;

    public override SceneObject? Spawn()
    {
        stoppedPlayer = false;
        return null;
    }

    public override void Tick(float dt)
    {
        if (
            stoppedPlayer
            || toView is not { } scene
            || Game.inMeeting
            || CutSceneManager.cutSceneActiveOrSuspended
            || !Game.PlayerWithinRadius(WorldPos, radius)
        )
            return;
        stoppedPlayer = true;
        Game.player.StopWalking(radius, () => Game.PlayScene(scene, new Vector3(WorldPos + worldOffSet, 0)));
    }
}
