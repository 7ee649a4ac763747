namespace Emberway;

/// <summary>Sections into which the camera doesn't follow the hero: the hero walks off the top of the screen, then the camera moves on.</summary>
public static partial class Map
{
    const float TopMargin = 0.1f;
    const float ArrivedDistance = 0.3f;

    /// <summary>The road goes on during cut scenes, which must not start the same pan again.</summary>
    static Routine? pan;

    /// <summary>True when the camera moves the hero into the next section, instead of the hero walking there.</summary>
    public static bool PansIntoNext => currentInTransition == CameraTransition.WalkOffPanUp && camTransitionPhase1;

    static void StepCameraTransition()
    {
        if (currentInTransition != CameraTransition.WalkOffPanUp || !camTransitionPhase1)
            return;
        if (CameraController.state == CameraState.FollowPlayer && currentSection!.Max.Y < CameraController.Max.Y + TopMargin)
        {
            CameraController.state = CameraState.StayStill;
            return;
        }
        if (pan is not { Running: true } && Game.player.Exists() && Game.player.PlayerDistanceLeftOnSection() <= ArrivedDistance && nextSection.Exists())
            pan = Game.StartRunCR(PanIntoNextSectionCR(nextSection));
    }

    /// <summary>The run is paused meanwhile. When it ends before the camera has arrived, the pause ends too.</summary>
    static IEnumerator PanIntoNextSectionCR(MapSection section)
    {
        using (Game.Pause("pan"))
        {
            section.SpawnAll();
            yield return CameraController.PanBottomTo(new Vector3(section.GetEntryPointWorldPos(LanePosition.CenterLane), 0));
        }
        ArriveOn(section);
    }

    static void ArriveOn(MapSection section)
    {
        camTransitionPhase1 = false;
        currentInTransition = CameraTransition.None;
        var player = Game.player!;
        player.onSection = section;
        player.distanceOnSection = 0;
        if (section.currentNode!.nodeType == MapNodeType_NOT_USED.Outpost)
            player.EnterOutpost();
        else
            CameraController.state = CameraState.FollowPlayer;
    }
}
