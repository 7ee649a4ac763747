namespace Emberway;

/// <summary>How the camera enters a node's section.</summary>
public enum CameraTransition
{
    None = 0,
    WalkOffPanUp = 1,
}
