namespace Emberway;

/// <summary>The start of a cut scene: the hero stops there and the scene plays. It plays again only when its node has been placed anew.</summary>
public sealed class CutSceneNC : NodeComponent
{
    public CutScene? toView;

    /// <summary>The offset from here to the scene's origin.</summary>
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
        // Monsters make the last steps take seconds.
        Game.ShowHudIfHeldUp();
        Game.player.StopWalking(radius, () => Game.PlayScene(scene, new Vector3(WorldPos + worldOffSet, 0)));
    }
}
